import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { keyValueStore } from '@/core/keyValueStore';
import { Carousel } from './Carousel';

test('stores the next banner for the next visit, even if the app only goes into the background', () => {
  let change: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const banners = ['1', '2', '3', '4'].map((id) => ({ id, name: `Banner ${id}` }));
  const kept = () => keyValueStore.get('BANNER_INDEXhome');
  const { unmount } = render(<Carousel banners={banners} screenName="home" initialIndex={2} />);
  expect(screen.getByLabelText('Banner 3')).toBeOnTheScreen();
  act(() => change('background'));
  expect(kept()).toBe(3);
  unmount();
  render(<Carousel banners={banners} screenName="home" />).unmount();
  // The last banner was shown, so the stored position is 0 again. For a stored 0, `get` returns ''.
  expect(kept()).toBe('');
  render(<Carousel banners={[]} screenName="empty" />).unmount();
  expect(keyValueStore.keys()).not.toContain('BANNER_INDEXempty');
});
