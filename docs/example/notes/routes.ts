export const signedInRoutes = { SupplierNotes: 'SupplierNotes' } as const;
type NoteRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface SignedInRoutes extends NoteRoutes {}
  interface Screens {
    SupplierNotes: { supplierId: string };
  }
}
