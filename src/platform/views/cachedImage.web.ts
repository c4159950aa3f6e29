import type { ComponentType } from 'react';
import { Image, type ImageProps } from 'react-native';

/** The browser keeps pictures by itself. */
export const CachedImage: ComponentType<ImageProps> = Image;
