import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { InsuranceRegistration } from '@/contract/records/insurance';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { get10DigitContact, PhonePrefix } from '@/core/values/mobileNumbers';
import { isRegistered, toDetails } from '@/eservices/insurance/rules/insuranceStatus';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { getClusterDetails } from '@/profile/requests/useGetCluster';
import { recordFault } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

const { INSURANCE } = restPaths;
const baseURL = envConfig.INSURANCE_API_BASE_URL;

const readRegistration = async () =>
  (await sendSignedIn<InsuranceRegistration | null>({ baseURL, path: INSURANCE.GET_REGISTRATION })).data ?? {};

/**
 * Loads the store's registration. It also stores the id of the current period, because a new registration must contain
 * this id.
 */
export const getActiveInsurance = async () => {
  const registration = await readRegistration();
  const { registration_period: period } = registration;
  if (period) keyValueStore.set(storageKeys.USER_INSURANCE_REGISTRATION_PERIOD_ID, String(period.id));
  // Load the loyalty status if it is missing, because it decides whether a store can register.
  if (!isRegistered(registration) && !keyValueStore.get(storageKeys.LOYALTY_STATUS))
    await getClusterDetails().catch(recordFault);
  return registration;
};

const mobileOf = (contact = '') => PhonePrefix + get10DigitContact(contact);

/** A registration in the service's format, for the latest period. */
export const getRegisterObject = (details: InsuranceDetails) => {
  const stored = (key: string) => String(keyValueStore.get(key));
  const beneficiary = {
    mobile: mobileOf(details.beneficiaryContact),
    firstname: details.beneficiaryFirstName,
    lastname: details.beneficiaryFamilyName,
    birthdate: details.beneficiaryDOB,
    relationship: details.beneficiaryRelation,
  };
  const form = new FormData();
  const fields = {
    account_id: stored(storageKeys.FMCG_ACCOUNT_ID),
    firstname: details.firstName,
    lastname: details.familyName,
    middlename: details.middleName,
    birthdate: details.DOB,
    mobile: mobileOf(details.contact),
    citizenship: details.citizenShip,
    birthplace: details.placeOfBirth,
    gender: details.gender,
    marital_status: details.MaritalStatus,
    registration_period_id: stored(storageKeys.USER_INSURANCE_REGISTRATION_PERIOD_ID),
    beneficiaries: JSON.stringify([beneficiary]),
  };
  for (const [name, value = ''] of Object.entries(fields)) form.append(name, value);
  return form;
};

const send = (requestType: 'POST' | 'PATCH', path: string, details: InsuranceDetails) =>
  sendSignedIn({ requestType, baseURL, path, params: getRegisterObject(details) });

/**
 * Registers the store, or corrects its registration if it has one. After a failed request, the app checks whether the
 * service has registered the store anyway.
 */
export const insurancePostRequest = async (details: InsuranceDetails) => {
  const known = await readRegistration();
  if (isRegistered(known)) return insurancePatchRequest({ ...details, id: known.id });
  return send('POST', INSURANCE.POST_REGISTRATION, details).catch(async (failure) => {
    if (!isRegistered(await readRegistration())) throw failure;
  });
};

const plain = ({ id: _, ...details }: InsuranceDetails) => ({
  ...details,
  contact: get10DigitContact(details.contact ?? ''),
  beneficiaryContact: get10DigitContact(details.beneficiaryContact ?? ''),
});

/** Corrects a registration. If the request fails, the app checks whether the service has the new details anyway. */
export const insurancePatchRequest = (details: InsuranceDetails) =>
  send('PATCH', INSURANCE.PATCH_REGISTRATION.replace('{id}', String(details.id)), details).catch(async (failure) => {
    const held = plain(toDetails(await readRegistration()) ?? {});
    const isHeld = Object.entries(plain(details)).every(([key, value]) => held[key as keyof typeof held] === value);
    if (!isHeld) throw failure;
  });
