import { type CSSProperties, useEffect, useLayoutEffect, useRef } from 'react';
import { type ImageProps, StyleSheet, View } from 'react-native';

const fits = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};
const whole = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
const looks = Object.fromEntries(
  Object.entries(fits).map(([mode, objectFit]) => [mode, { ...whole, objectFit } as CSSProperties]),
);

/** To draw a picture in one colour, this moves the picture out of sight and shows only its coloured shadow. */
const inColor = (color: unknown): CSSProperties => ({
  transform: 'translateY(-100vh)',
  filter: `drop-shadow(0 100vh ${String(color)})`,
});

interface Source {
  uri?: string;
  width?: number;
  height?: number;
}

const load = (uri: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const picture = new globalThis.Image();
    picture.onload = () => resolve(picture);
    picture.onerror = reject;
    picture.src = uri;
  });

const prefetch = (uri: string) => load(uri).then(() => true);

const getSize = (uri: string, tell: (width: number, height: number) => void, fail?: (error: unknown) => void) =>
  void load(uri).then(({ naturalWidth, naturalHeight }) => tell(naturalWidth, naturalHeight), fail ?? (() => {}));

/**
 * In the browser, this component replaces the view library's `Image`. The library's `Image` is slow, because it draws
 * each picture three times. See metro.config.js.
 */
const Picture = ({
  source,
  style,
  resizeMode,
  tintColor,
  accessibilityLabel,
  onLoad,
  onLoadStart,
  onLoadEnd,
  onError,
  ...others
}: ImageProps) => {
  const { uri, width, height } = (typeof source === 'string' ? { uri: source } : (source ?? {})) as Source;
  const own = StyleSheet.flatten(style) ?? {};
  const color = tintColor ?? own.tintColor;
  const look = looks[resizeMode ?? own.resizeMode ?? 'cover'];

  const picture = useRef<HTMLImageElement>(null);
  const end = (event?: unknown) => {
    onLoad?.(event as never);
    onLoadEnd?.();
  };
  useLayoutEffect(() => {
    if (uri && !picture.current?.complete) onLoadStart?.();
  }, [uri]);
  // A picture from the browser's cache may have loaded before React listened to it. So call `end` here, but only after
  // the screen is painted, because components that wait for a picture then draw again.
  useEffect(() => {
    if (uri && picture.current?.complete && picture.current.naturalWidth) end();
  }, [uri]);

  return (
    <View
      {...(others as object)}
      accessibilityLabel={accessibilityLabel}
      style={[styles.frame, (width ?? height) !== undefined && { width, height }, style, styles.ofPicture] as never}
    >
      {uri ? (
        <img
          key={uri}
          ref={picture}
          src={uri}
          alt={accessibilityLabel ?? ''}
          draggable={false}
          style={color ? { ...look, ...inColor(color) } : look}
          onLoad={end}
          onError={(event) => {
            event.currentTarget.hidden = true;
            onError?.(event as never);
            onLoadEnd?.();
          }}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flexBasis: 'auto', overflow: 'hidden', zIndex: 0 },
  /** Removes `resizeMode` and `tintColor` from the frame, because only the picture inside the frame uses them. */
  ofPicture: { resizeMode: null, tintColor: null } as object,
});

export default Object.assign(Picture, { prefetch, getSize });
