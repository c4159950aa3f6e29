import type { ReactNode } from 'react';

/** Does nothing on phones. Only browsers need it, so that a list in a sheet can scroll. */
export const ListBoundary = ({ children }: { children: ReactNode }) => children;
