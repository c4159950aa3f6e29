import { registration_status } from '@/contract/eServices';
import type { InsuranceRegistration, RegistrationPeriod } from '@/contract/records/insurance';
import { type LoyaltyStatus, tier } from '@/contract/records/loyalty';
import { serviceNow } from '@/core/serviceClock';
import { getUtcTime } from '@/core/values/dates';
import { get10DigitContact } from '@/core/values/mobileNumbers';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';

type InsuranceStatus = 'NOT_ELIGIBLE' | 'ELIGIBLE' | 'REGISTERED' | 'COVERED';

interface StatusEntry {
  /** The name in events. */
  name: string;
  topText: string;
  steps: readonly { text: string; isDone: boolean }[];
  bottomButtonText: string;
}

const steps = (isGold: boolean, isRegistered: boolean) => [
  { text: texts.MAGING_GOLD_REREZIR, isDone: isGold },
  { text: texts.MAG_REGISTER_PARA_SA_INSURANCE, isDone: isRegistered },
];

/** The texts and the next step for a store in each state. */
export const insuranceStatusConstants: Readonly<Record<InsuranceStatus, StatusEntry>> = {
  NOT_ELIGIBLE: {
    name: 'Not Eligible',
    topText: texts.PAANO_MAKAKUHA_NG_INSURANCE,
    steps: steps(false, false),
    bottomButtonText: texts.MAGING_GOLD_REREZIR,
  },
  ELIGIBLE: {
    name: 'Eligible, not registered',
    topText: texts.PAANO_MAKAKUHA_NG_INSURANCE,
    steps: steps(true, false),
    bottomButtonText: texts.APPLY_FOR_INSURANCE,
  },
  REGISTERED: {
    name: 'Registered, not covered',
    topText: texts.PAANO_MAKAKUHA_NG_INSURANCE,
    steps: steps(true, true),
    bottomButtonText: texts.MANATILING_GOLD_REREZIR,
  },
  COVERED: {
    name: 'Covered',
    topText: texts.COVERED_KA_NA,
    steps: [],
    bottomButtonText: texts.MANATILING_GOLD_REREZIR,
  },
};

/** Returns whether the registration period is coming, open or over. */
export const periodStage = (period: RegistrationPeriod | null | undefined, now = serviceNow()) => {
  if (!period) return undefined;
  if (now < getUtcTime(period.start_at)) return 'coming';
  return now < getUtcTime(period.end_at) ? 'open' : 'over';
};

/** True if the store is insured, or registered for the current period. */
export const isRegistered = ({ status, registration_period_id, registration_period }: InsuranceRegistration) =>
  status === registration_status.ACTIVE ||
  (status === registration_status.PENDING && String(registration_period_id) === String(registration_period?.id));

/**
 * True if the store can register now or soon. Before the registration period, the store needs enough mission points.
 * During the period, it needs the gold tier.
 */
const isEligible = (period: InsuranceRegistration['registration_period'], loyalty: LoyaltyStatus, now?: number) => {
  const { earnedPoints = 0, targetPoints = Number.POSITIVE_INFINITY } = loyalty;
  const stage = periodStage(period, now);
  return stage === 'coming' ? earnedPoints >= targetPoints : stage === 'open' && loyalty.tier?.code === tier.GOLD.code;
};

export const insuranceStatusOf = (
  registration: InsuranceRegistration,
  loyalty: LoyaltyStatus,
  now?: number,
): InsuranceStatus => {
  if (registration.status === registration_status.ACTIVE) return 'COVERED';
  if (isRegistered(registration)) return 'REGISTERED';
  return isEligible(registration.registration_period, loyalty, now) ? 'ELIGIBLE' : 'NOT_ELIGIBLE';
};

/**
 * Turns a registration from the service into the answers of the app's form. Returns nothing if there is no beneficiary.
 */
export const toDetails = (registration: InsuranceRegistration): InsuranceDetails | undefined => {
  const [beneficiary] = registration.beneficiaries ?? [];
  return (
    beneficiary && {
      id: registration.id,
      DOB: registration.birthdate,
      firstName: registration.firstname,
      middleName: registration.middlename,
      familyName: registration.lastname,
      contact: get10DigitContact(registration.mobile ?? ''),
      citizenShip: registration.citizenship,
      placeOfBirth: registration.birthplace,
      gender: registration.gender,
      MaritalStatus: registration.marital_status,
      beneficiaryFirstName: beneficiary.firstname,
      beneficiaryFamilyName: beneficiary.lastname,
      beneficiaryRelation: beneficiary.relationship,
      beneficiaryDOB: beneficiary.birthdate,
      beneficiaryContact: get10DigitContact(beneficiary.mobile ?? ''),
    }
  );
};
