import type { ReactNode } from 'react';

/** On phones, a list in a window over the screen works without this. */
export const ListBoundary = ({ children }: { children: ReactNode }) => children;
