import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';

type HomeMerchantTile = MerchantRecord & { type?: 'local' };

/** @public */
export const NUM_COLUMNS_DIRECT_MERCHANTS = 4;

/** Opens the list of suppliers. */
export const viewMoreMerchantsButton: HomeMerchantTile = {
  id: 'view_more_merchants',
  name: appStrings.VIEW_MORE,
  description: 'View more merchants',
  user_link: '',
  image: '',
  code: 'view_more_merchants',
  type: 'local',
};

/** Opens the list of suppliers that the owner can pay by scanning their codes. */
export const suppliersAccessPointButton: HomeMerchantTile = {
  id: 'suppliers_access_point',
  name: appStrings.TWO_HUNDRED_PLUS_SUPPLIERS,
  description: '200 plus suppliers',
  image: 'qr_store.png',
};

export interface HomeMerchants {
  merchantsData: readonly MerchantRecord[];
  /** 0 means no limit. */
  itemLimit?: number;
  showViewMore?: boolean;
  customViewMoreText?: string;
  hasSuppliersTile?: boolean;
}

/**
 * The row of suppliers on the home screen. If there are more than three, it shows two of them, and tiles that open the
 * others.
 */
export const getHomeMerchants = ({
  merchantsData,
  itemLimit = 3,
  showViewMore = true,
  customViewMoreText,
  hasSuppliersTile = true,
}: HomeMerchants): HomeMerchantTile[] => {
  const suppliers = merchantsData.filter(({ is_default }) => !is_default);
  const areMany = suppliers.length > 3;
  const shown = itemLimit ? suppliers.slice(0, areMany ? 2 : itemLimit) : suppliers;
  const viewMore = { ...viewMoreMerchantsButton, name: customViewMoreText || viewMoreMerchantsButton.name };
  return [
    ...shown,
    ...(hasSuppliersTile ? [suppliersAccessPointButton] : []),
    ...(showViewMore && areMany ? [viewMore] : []),
  ];
};
