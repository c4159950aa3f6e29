import type { ComponentType } from 'react';
import { Image, type ImageProps } from 'react-native';

/** In a browser, this is a normal `Image`, because the browser keeps downloaded pictures by itself. */
export const CachedImage: ComponentType<ImageProps> = Image;
