import type { Ref } from 'react';
import { View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { Pixel } from '@/ui/styles/pixel';
import { LoadingDots, type LoadingDotsRef } from './LoadingDots';

const box = { ...Containers.columnCenterCenter, width: Pixel(16), height: Pixel(16) };

/** The loading dots in the place of a small icon. */
export const ZTSmallLoader = ({ ref }: { ref?: Ref<LoadingDotsRef> }) => (
  <View style={box}>
    <LoadingDots ref={ref} size={Pixel(3.5)} />
  </View>
);
