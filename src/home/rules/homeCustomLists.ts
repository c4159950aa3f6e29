import type { CustomListEntry } from '@/contract/records/marketingTool';
import { texts } from '@/home/texts';

const builtIn = (fields: Pick<CustomListEntry, 'id' | 'title' | 'customListName' | 'description'>) => ({
  screen: '',
  image: '',
  banner: '',
  borderColor: '',
  start_time: '',
  end_time: '',
  merchant_id: '',
  ids: [],
  priority: 100,
  show_timer: 0,
  type: 'static-data',
  ...fields,
});

/** The app's own tiles. The home screen shows them after the supplier's product lists. */
export const homeCustomLists = {
  HOME_CUSTOMLIST_VIEW_MORE: builtIn({
    id: 'view-all-products',
    title: 'View all items',
    customListName: 'View all items',
    description: texts.VIEW_MORE_DESCRIPTION,
  }),
  ZT_BEST_SELLERS: builtIn({
    id: 'zt-best-sellers',
    title: 'Best Selling Vudarur',
    customListName: 'Best Selling Vudarur',
    description: 'Pinaka mabenta sa Zentaro ngayon',
  }),
  ZT_VOUCHERS: builtIn({
    id: 'voucher_access_home',
    title: texts.UNLOCK_EXTRA_SAVINGS,
    customListName: 'voucher_access_home',
    description: texts.CLAIM_VOUCHER_BEFORE_EXPIRY,
  }),
} as const satisfies Record<string, CustomListEntry>;
