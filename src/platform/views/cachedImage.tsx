import { Image } from 'expo-image';
import type { ImageProps } from 'react-native';

const fits = { contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

/** Keeps downloaded pictures in memory and on the phone, for lists that show the same pictures again and again. */
export const CachedImage = ({ resizeMode, ...picture }: ImageProps) => (
  <Image
    {...(picture as object)}
    contentFit={fits[resizeMode as keyof typeof fits] ?? 'cover'}
    cachePolicy="memory-disk"
  />
);
