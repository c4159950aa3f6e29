import type { ComponentType, ReactNode } from 'react';
// @ts-expect-error The library has no types for this file.
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

const Resetter: ComponentType<{ children: ReactNode }> = VirtualizedListContextResetter;

/** Put it around a list in a sheet. Without it, the list doesn't scroll if the sheet itself is inside another list. */
export const ListBoundary = ({ children }: { children: ReactNode }) => <Resetter>{children}</Resetter>;
