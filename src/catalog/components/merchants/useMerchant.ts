import { useCallback, useMemo } from 'react';
import type { MerchantRecord } from '@/contract/records/merchant';
import { useShared } from '@/core/state/sharedContext';
import { getMerchant, isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { navigateToMerchantHome as openMerchantHome } from './openMerchants';

interface Wanted {
  merchant_id?: string;
  /** Pass the supplier itself if you already have it. */
  merchantData?: Partial<MerchantRecord>;
}

/** A supplier, and a function that opens its products. If the id is unknown, `merchant` is empty. */
export const useMerchant = ({ merchant_id = '', merchantData }: Wanted = {}) => {
  const known = useShared(DataContext, ({ merchants }) => getMerchant(merchant_id, merchants));
  const source = merchantData?.id ? merchantData : known;
  const merchant = useMemo<Partial<MerchantRecord>>(
    () => (source ? { ...source, isZentaro: isZentaroFulFillment(source) } : {}),
    [source],
  );
  const navigateToMerchantHome = useCallback(
    (customMerchant?: MerchantRecord) =>
      openMerchantHome({ merchant: customMerchant ?? (merchant.id ? (merchant as MerchantRecord) : undefined) }),
    [merchant],
  );
  return { merchant, navigateToMerchantHome };
};
