import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';

export const links = {
  navigateToNotes: ({ id = '' }: Link) => navigate('SupplierNotes', { supplierId: id }),
};
