import type { Ref } from 'react';
import { View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { LoadingDots, type LoadingDotsRef } from './LoadingDots';

const box = { ...Containers.columnCenterCenter, width: 16, height: 16 };

/** Loading dots in the size of a small icon. */
export const ZTSmallLoader = ({ ref }: { ref?: Ref<LoadingDotsRef> }) => (
  <View style={box}>
    <LoadingDots ref={ref} size={3.5} />
  </View>
);
