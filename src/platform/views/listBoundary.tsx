import type { ReactNode } from 'react';

/** Windows over the screen begin afresh on phones. */
export const ListBoundary = ({ children }: { children: ReactNode }) => children;
