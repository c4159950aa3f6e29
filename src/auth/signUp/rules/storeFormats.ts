import type { SignUpRecord } from '@/auth/routes';
import type { StoreFormat } from '@/contract/records/storeFormat';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { signUpFormOptions } from './signUpFormOptions';

const { NON_SERVICEABLE, RETAIL_TYPE_ONLINE } = signUpFormOptions;

export const isUnservedFormat = ({ flow, retailer_type }: StoreFormat) =>
  flow === NON_SERVICEABLE || (envConfig.ALLOW_LD3_STORE && retailer_type === RETAIL_TYPE_ONLINE);

/** Adds this type of business to the record of a store. */
export const withStoreFormat = (record: SignUpRecord = {}, { type, name, fmcgStoreCategory }: StoreFormat) => ({
  ...record,
  store_type: envConfig.ALLOW_LD3_STORE ? appStrings.LD3 : (type ?? ''),
  store_format: name,
  store_category_id: String(fmcgStoreCategory ?? ''),
  additional_information: record.additional_information || '',
});
