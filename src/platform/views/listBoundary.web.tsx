import type { ComponentType, ReactNode } from 'react';
// @ts-expect-error The library has no types for this file.
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

const Resetter: ComponentType<{ children: ReactNode }> = VirtualizedListContextResetter;

/** Without it, a list in a sheet doesn't scroll if the sheet itself is inside another list. */
export const ListBoundary = ({ children }: { children: ReactNode }) => <Resetter>{children}</Resetter>;
