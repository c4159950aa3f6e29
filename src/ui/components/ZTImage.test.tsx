import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import * as network from '@/platform/device/network';
import { getAsset } from '@/ui/theme/themeContext';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { ZTImage, type ZTImageProps } from './ZTImage';

const pack = 'https://storeline.example/pack.png';
const ownPicture = getAsset({ imageFile: imageAssetNames.DEFAULT_IMAGE });
const shown = () => screen.getByTestId('picture').props.source;
const picture = (props: ZTImageProps) => <ZTImage testID="picture" {...props} />;

test.each([
  ['no source', {}, ownPicture],
  ['an address that is none', { source: { uri: 'pack' } }, ownPicture],
  ['an address that is none, and no stand-in wanted', { source: { uri: 'pack' }, showDefaultImage: false }, undefined],
  ['a good address', { source: { uri: pack } }, { uri: pack }],
])('%s', (_, props, source) => {
  render(picture(props));
  expect(shown()).toEqual(source);
});

test('a default picture replaces a failed one, which is not loaded again at each redraw', () => {
  const onError = jest.fn();
  const { rerender } = render(picture({ source: { uri: pack }, onError }));
  fireEvent(screen.getByTestId('picture'), 'error');
  rerender(picture({ source: { uri: pack }, onError }));
  expect([shown(), onError.mock.calls.length]).toEqual([ownPicture, 1]);
  rerender(picture({ source: { uri: `${pack}?2` }, onError }));
  expect(shown()).toEqual({ uri: `${pack}?2` });
});

test('a picture that failed without a network loads when the network is back', () => {
  let tell: (isConnected: boolean) => void = () => {};
  jest.spyOn(network, 'followConnection').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  render(picture({ source: { uri: pack } }));
  fireEvent(screen.getByTestId('picture'), 'error');
  for (const isConnected of [false, true]) act(() => tell(isConnected));
  expect(shown()).toEqual({ uri: pack });
});

test('a picture with an aspect ratio gets its height from that', () => {
  render(picture({ source: { uri: pack }, customStyles: { width: '100%', aspectRatio: 2 } }));
  expect(StyleSheet.flatten(screen.getByTestId('picture').props.style)).toEqual({ width: '100%', aspectRatio: 2 });
});

test('the content on a background picture waits for the picture only if there is a loader', () => {
  const background = { source: { uri: pack }, isBackgroundImage: true, children: <Text>deal</Text> };
  const { rerender } = render(picture(background));
  expect(screen.queryByText('deal')).toBeTruthy();
  rerender(picture({ ...background, showLoader: true }));
  expect(screen.queryByText('deal')).toBeNull();
  fireEvent(screen.getByTestId('picture'), 'loadEnd');
  expect(screen.queryByText('deal')).toBeTruthy();
});
