import type { ReactNode } from 'react';

export interface SupplierLoading {
  isLoading: boolean;
  load: () => void;
}

declare module '@/core/feature' {
  interface Slots {
    /** Draws its child with the state of the list of suppliers, and a way to load it again. */
    SupplierLoading: { children: (suppliers: SupplierLoading) => ReactNode };
  }
}
