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

/** A store's address in one line, in the form that the services store. */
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

/**
 * The services store the street only as a part of the address. So this finds it in an address that
 * `composeStoreAddress` has made.
 */
export const streetIn = ({ address = '', home_details = '' }: StoreProfile) => {
  const rest = address.startsWith(home_details) ? address.slice(home_details.length) : address;
  return /, (.*?) St\. ,/.exec(rest)?.[1] ?? '';
};

/** The store's record with the address from a form. */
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

/** The part of the app that needs the store's profile. E-services need fewer details than orders. */
export const completeStoreProfileSource = { ESERVICE: 'eservice' } as const;
export const isSourceEservice = (source: unknown) => source === completeStoreProfileSource.ESERVICE;

/** The parts of a store's profile that the silver tier needs. */
const getSilverReqAttributes = (source: unknown) => {
  const { name, photo, store_format, point_x, point_y, address, cluster_id } =
    keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
  const attributes = [name, photo, store_format, point_x, point_y, address];
  return isSourceEservice(source) ? attributes : [...attributes, cluster_id];
};

/** Despite its name, this is true if the profile lacks something that the silver tier needs. */
export const getProfileStatus = (source?: string) => getSilverReqAttributes(source).some(isEmpty);

const eServiceNames: Readonly<Record<string, string>> = {
  TELCO: upgradeTexts.LOAD_SMALL,
  GAMING: upgradeTexts.LOAD_NG_GAMING_PINS,
  billers: upgradeTexts.BILLS_PAY_SMALL,
  wallets: upgradeTexts.CASH_IN_SMALL_ALL,
};

/** The name of an e-service, for use inside a sentence. @public */
export const getEserviceName = (serviceType: string) => eServiceNames[serviceType] ?? '';

/** @public */
export const getIsAddedButtonName = (isAdded?: boolean) => (isAdded ? ButtonNames.ADDED : ButtonNames.ADD);
