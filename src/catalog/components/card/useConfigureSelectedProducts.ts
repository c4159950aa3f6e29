import { useEffect } from 'react';
import type { ProductRecord } from '@/contract/records/product';
import { useTellInFront } from '@/core/screenFocus';
import { useNavigation } from '@/core/useNavigation';

interface SelectedProducts {
  /** The packs that the screen shows. */
  products: readonly ProductRecord[];
  currentProductId: string;
  setcurrentProductId: (id: string) => void;
  updateNewSelectedProducts: (products: readonly ProductRecord[]) => void;
  /** True while the packs are loading, for example after a link has opened the screen. */
  loading?: boolean;
}

/** Selects the first pack in `products`. If there are no packs, the screen closes. */
export const useConfigureSelectedProducts = ({
  products,
  currentProductId,
  setcurrentProductId,
  updateNewSelectedProducts,
  loading = false,
}: SelectedProducts) => {
  const navigation = useNavigation();
  const tellInFront = useTellInFront();
  useEffect(() => {
    if (loading) return;
    const firstId = products[0]?.id ?? '';
    if (!firstId && !currentProductId) {
      tellInFront(navigation.goBack);
    } else if (firstId !== currentProductId) {
      setcurrentProductId(firstId);
      updateNewSelectedProducts(products);
    }
  }, [products, currentProductId, setcurrentProductId, updateNewSelectedProducts, navigation, loading]);
};
