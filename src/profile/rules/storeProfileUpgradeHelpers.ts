import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { isEmpty } from '@/core/values/isEmpty';
import { upgradeTexts } from './upgradeTexts';

interface AddressForm {
  home_details?: string;
  street?: string;
  subdivision?: string;
  landmark?: string;
  province?: string;
  city?: string;
  locality?: string;
}

/** A store's address in one line, as the services keep it. */
export const composeStoreAddress = ({
  home_details = '',
  street = '',
  subdivision = '',
  locality = '',
  city = '',
  province = '',
  landmark,
}: AddressForm) =>
  `${home_details}, ${street} St. ,${subdivision && `${subdivision}, `}${locality}, ${city}, ${province}${landmark ? ` (${landmark})` : ''}`;

/** The street of such a line: the services keep it nowhere else. What stands before it may have commas of its own. */
export const streetIn = ({ address = '', home_details = '' }: StoreProfile) => {
  const rest = address.startsWith(home_details) ? address.slice(home_details.length) : address;
  return /, (.*?) St\. ,/.exec(rest)?.[1] ?? '';
};

/** The store's record with the address of a form laid over it. */
export const getUpdatedAddressDataObject = <R extends object>(record: R, form: AddressForm) => {
  const { home_details, landmark, street, province, city, locality } = form;
  return {
    ...record,
    home_details,
    landmark,
    street,
    province,
    city,
    locality,
    composedAddress: composeStoreAddress(form),
  };
};

/** The e-services ask for less than an order does. */
export const completeStoreProfileSource = { ESERVICE: 'eservice' } as const;
export const isSourceEservice = (source: unknown) => source === completeStoreProfileSource.ESERVICE;

/** What the silver tier asks of a store's profile. */
const getSilverReqAttributes = (source: unknown) => {
  const { name, photo, store_format, point_x, point_y, address, cluster_id } =
    keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
  const attributes = [name, photo, store_format, point_x, point_y, address];
  return isSourceEservice(source) ? attributes : [...attributes, cluster_id];
};

/** Whether the profile lacks anything that the silver tier asks for. */
export const getProfileStatus = (source?: string) => getSilverReqAttributes(source).some(isEmpty);

const eServiceNames: Readonly<Record<string, string>> = {
  TELCO: upgradeTexts.LOAD_SMALL,
  GAMING: upgradeTexts.LOAD_NG_GAMING_PINS,
  billers: upgradeTexts.BILLS_PAY_SMALL,
  wallets: upgradeTexts.CASH_IN_SMALL_ALL,
};

/** An e-service as it is called within a sentence. @public */
export const getEserviceName = (serviceType: string) => eServiceNames[serviceType] ?? '';

/** @public */
export const getIsAddedButtonName = (isAdded?: boolean) => (isAdded ? ButtonNames.ADDED : ButtonNames.ADD);
