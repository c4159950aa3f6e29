import type { Store } from '../store';

export const storeProfile = (store: Store) => ({
  ...store.address,
  name: store.name,
  customer_name: store.ownerName,
  store_type: store.storeType,
  store_format: store.storeFormat,
  store_category_id: '1',
  retailer_type: 'offline',
  photo: store.photo,
  gstin: store.gstin,
  additional_store_info: store.additionalInfo,
});

const orderingAccount = (store: Store) => ({
  account: {
    id: store.accountId,
    username: store.username,
    store: {
      name: store.name,
      customer_name: store.ownerName,
      contact_no: store.mobile,
      referral_code: `SULIT-${store.storeId}`,
      referral_msg: `Order stock with me on Storeline. Use my code SULIT-${store.storeId}: `,
    },
  },
  config: { store_app_inbox_limit: 30, warehouse_id: store.warehouseId },
});

/** A signed-in store as the app saves it on the phone. */
export const bigProfile = (store: Store, photoAddress: (name: string) => string) => ({
  name: store.name,
  fmcg_account_id: store.accountId,
  fmcg_store_id: store.storeId,
  fmcg_token: `ordering-${store.storeId}`,
  fmcg_cookie: `PHPSESSID=${store.storeId}`,
  fmcg_profile: JSON.stringify(orderingAccount(store)),
  vantiro_partner: JSON.stringify({ id: store.storeId }),
  store: { store_profile: { ...storeProfile(store), photo: store.photo && photoAddress(store.photo) } },
});
