import type { ComponentType, ReactNode } from 'react';
// @ts-expect-error It comes without types.
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

const Resetter: ComponentType<{ children: ReactNode }> = VirtualizedListContextResetter;

/** A list in a sheet that a row of another list has opened would not scroll: it would count as a part of that one. */
export const ListBoundary = ({ children }: { children: ReactNode }) => <Resetter>{children}</Resetter>;
