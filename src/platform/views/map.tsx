import { Image } from 'expo-image';
import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Point } from '@/platform/device/locationRequest';
import { shifted, toPixels, zoomFor } from './mapProjection';

export interface MapHandle {
  moveTo: (middle: Point, zoom: number) => void;
  /** Each step doubles the scale of the map. A negative step halves it. */
  zoomBy: (steps: number) => void;
}

export interface MapPicture extends Point {
  zoom: number;
  /** The service sends a picture with twice this width and height, in pixels. */
  width: number;
  height: number;
}

interface MapViewProps {
  ref?: Ref<MapHandle>;
  initialRegion: Point & { latitudeDelta: number };
  /** Gives the URL of the map picture for a place. */
  pictureAddress: (picture: MapPicture) => string;
  /** A picture that marks a point on the map. The middle of the picture's lower edge touches the point. */
  marker?: { point: Point; picture: ReactNode };
  /** Called when a map picture has loaded, or failed to load. */
  onReady?: () => void;
  /** Called when the user has moved the map. `middle` is the new middle of the map. */
  onMove?: (middle: Point) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

type Place = Point & { zoom: number };
type Size = { width: number; height: number };

/** The smallest zoom shows a whole island, and the largest shows a few houses. */
const zooms = { from: 8, to: 20 };

/** Pictures are this many times as wide and high as the map, so that there are no gaps when the user drags it. */
const margin = 1.5;

/**
 * The map picture to load for a place. The map draws it at twice this width and height, so that place names can be read
 * in the sun.
 */
const pictureOf = ({ latitude, longitude, zoom }: Place, { width, height }: Size): MapPicture => ({
  latitude,
  longitude,
  zoom: zoom - 1,
  width: Math.round((width * margin) / 2),
  height: Math.round((height * margin) / 2),
});

/** A map that the user can drag. It is made of pictures. */
export const MapView = ({
  ref,
  initialRegion,
  pictureAddress,
  marker,
  onReady,
  onMove,
  style,
  children,
}: MapViewProps) => {
  const [size, setSize] = useState<Size>();
  const [places, setPlaces] = useState<readonly Place[]>([]);
  const pull = useRef(new Animated.ValueXY()).current;
  const place = places.at(-1);

  /** Keeps the previous picture under the new one, so that the map isn't empty while the new picture loads. */
  const show = (next: Place) => {
    pull.setValue({ x: 0, y: 0 });
    setPlaces((shown) => [...shown.slice(-1), next]);
  };
  useImperativeHandle(
    ref,
    () => ({
      moveTo: ({ latitude, longitude }, zoom) => show({ latitude, longitude, zoom }),
      zoomBy: (steps) =>
        setPlaces((shown) => {
          const last = shown.at(-1);
          const zoom = last && Math.min(zooms.to, Math.max(zooms.from, last.zoom + steps));
          return zoom && zoom !== last.zoom ? [last, { ...last, zoom }] : shown;
        }),
    }),
    [],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: `pull` and `show` stay the same
  const hand = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Boolean(onMove) && Math.hypot(dx, dy) > 4,
        onPanResponderMove: Animated.event([null, { dx: pull.x, dy: pull.y }], { useNativeDriver: false }),
        onPanResponderTerminationRequest: () => false,
        onPanResponderRelease: (_, { dx, dy }) => {
          if (!place) return;
          const middle = shifted(place, place.zoom, -dx, -dy);
          show({ ...middle, zoom: place.zoom });
          onMove?.(middle);
        },
      }),
    [place, onMove],
  );

  const positionOf = (point: Point) => {
    const at = toPixels(point, place!.zoom);
    const middle = toPixels(place!, place!.zoom);
    return { left: size!.width / 2 + at.x - middle.x, top: size!.height / 2 + at.y - middle.y };
  };

  return (
    <View
      style={[styles.map, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        setSize({ width: layout.width, height: layout.height });
        if (!place) show({ ...initialRegion, zoom: zoomFor(initialRegion.latitudeDelta, layout.height) });
      }}
      {...hand.panHandlers}
    >
      {size && place && (
        // With `pointerEvents="none"`, a browser doesn't drag the picture out of the page.
        <Animated.View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { transform: pull.getTranslateTransform() }]}
        >
          {places
            .filter(({ zoom }) => zoom === place.zoom)
            .map((shown) => {
              const picture = pictureOf(shown, size);
              const [width, height] = [picture.width * 2, picture.height * 2];
              const { left, top } = positionOf(shown);
              return (
                <Image
                  key={`${shown.latitude},${shown.longitude}`}
                  source={pictureAddress(picture)}
                  style={{ position: 'absolute', left: left - width / 2, top: top - height / 2, width, height }}
                  onLoadEnd={onReady}
                />
              );
            })}
          {marker && <View style={[styles.marker, positionOf(marker.point)]}>{marker.picture}</View>}
        </Animated.View>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#E9E5DC' },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-100%' }] },
});
