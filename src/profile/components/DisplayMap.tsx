import type { ComponentProps, ReactNode, Ref } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { mapPictureAddress } from '@/core/mapPictureAddress';
import type { Point } from '@/platform/device/locationRequest';
import { type MapHandle, MapView } from '@/platform/views/map';
import { locationTexts } from '@/profile/rules/locationTexts';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import { DeliveryPin } from './DeliveryPin';
import { ZoomButtons } from './ZoomButtons';

interface DisplayMapProps extends Pick<Partial<ComponentProps<typeof MapView>>, 'onMove' | 'initialRegion'> {
  mapRef?: Ref<MapHandle>;
  onMapReady?: () => void;
  /** Until this is true, the map shows no pin. */
  isMapReady?: boolean;
  hasCoordinates?: boolean;
  isLoading?: boolean;
  /** Despite its name, this is the store's location. The pin marks it, unless `hasFakePin` is true. */
  userLocation?: Point;
  /** If true, the pin always stays in the middle of the view, and the owner moves the map below it. */
  hasFakePin?: boolean;
  /** Makes the map fill its parent. Otherwise the map is small. */
  isFull?: boolean;
  myLocationComponent?: () => ReactNode;
}

const doNothing = () => {};

/** Shows the location of a store on a map. */
export const DisplayMap = ({
  mapRef,
  onMapReady = doNothing,
  isMapReady = false,
  hasCoordinates = false,
  isLoading = false,
  userLocation,
  hasFakePin = false,
  isFull = false,
  myLocationComponent,
  initialRegion = locationTexts.INITIAL_REGION,
  ...map
}: DisplayMapProps) => {
  const { height } = useWindowDimensions();
  const own = useOwnRef(mapRef);
  const isPinned = isMapReady && hasCoordinates && !isLoading;
  const pin = <DeliveryPin size={isFull ? 110 : 60} />;
  return (
    <MapView
      {...map}
      ref={own}
      onReady={onMapReady}
      initialRegion={initialRegion}
      pictureAddress={mapPictureAddress}
      marker={isPinned && !hasFakePin && userLocation ? { point: userLocation, picture: pin } : undefined}
      style={isFull ? styles.full : [styles.small, { height: height * 0.2 }]}
    >
      {isPinned && hasFakePin && (
        <View style={styles.middle}>
          <View style={styles.tip}>{pin}</View>
        </View>
      )}
      {map.onMove && <ZoomButtons onPress={(steps) => own.current?.zoomBy(steps)} />}
      {isPinned && myLocationComponent?.()}
    </MapView>
  );
};

const styles = {
  full: { flex: 1 },
  small: { borderRadius: 12 },
  middle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  tip: { transform: [{ translateY: '-50%' }] },
} as const;
