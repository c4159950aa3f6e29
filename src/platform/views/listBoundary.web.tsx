import type { ComponentType, ReactNode } from 'react';
// @ts-expect-error The library has no types for this file.
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

const Resetter: ComponentType<{ children: ReactNode }> = VirtualizedListContextResetter;

/**
 * Separates the list in a sheet from the list that opened the sheet. Otherwise the inner list would count as a part of
 * the outer one, and not scroll.
 */
export const ListBoundary = ({ children }: { children: ReactNode }) => <Resetter>{children}</Resetter>;
