import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { texts } from '@/catalog/texts';
import * as network from '@/platform/device/network';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { ImageThumbnail } from './ImageThumbnail';

jest.mock('@/platform/views/cachedImage', () => ({ CachedImage: jest.requireActual('react-native').Image }));

const shown = () => screen.UNSAFE_getByType(Image).props.source?.uri;

test('if the picture of a product fails, the brand’s picture is shown, and after that the app’s own', () => {
  const props = { type: 'products', section: 'product_list', brand_image: 'https://x.com/brand.png' } as const;
  render(<ImageThumbnail {...props} image="https://x.com/sku.png" isSKUOutOfStock />);
  expect(shown()).toBe('https://x.com/sku.png');
  expect(screen.queryByText('Nire-restock')).toBeNull();
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(shown()).toBe('https://x.com/brand.png');
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(shown()).toBeUndefined();
  expect(screen.getByText('Nire-restock')).toBeTruthy();
  // The picture of another product is shown, even if the earlier product's picture has failed.
  screen.rerender(<ImageThumbnail {...props} image="https://x.com/other.png" />);
  expect(shown()).toBe('https://x.com/other.png');
});

test('a picture that failed without a connection loads when the connection is back', () => {
  let tell: (isConnected: boolean) => void = () => {};
  jest.spyOn(network, 'followConnection').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  render(<ImageThumbnail type="products" section="product_list" image="https://x.com/sku.png" />);
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(shown()).toBeUndefined();
  for (const isConnected of [false, true]) act(() => tell(isConnected));
  expect(shown()).toBe('https://x.com/sku.png');
});

test('if a picture never loads, its loader disappears and the note on the picture is shown', () => {
  jest.useFakeTimers();
  render(<ImageThumbnail type="products" section="product_list" image="https://x.com/none.png" isSKUOutOfStock />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.UNSAFE_queryByType(ZTLoader)).toBeTruthy();
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.UNSAFE_queryByType(ZTLoader)).toBeNull();
  screen.getByText(texts.RESTOCKING);
});
