import type { KeyboardTypeOptions } from 'react-native';
import { ttiComponentNames } from '@/analytics/timingNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';

export interface RegistrationField {
  key: Exclude<keyof InsuranceDetails, 'id'>;
  label: string;
  placeholder?: string;
  /**
   * The default is plain text. `mobile` shows the country's code, and `ownBirthday` accepts only an age that can be
   * insured.
   */
  kind?: 'mobile' | 'date' | 'ownBirthday' | 'choice';
  /** The choices. `value` is sent to the service, and `label` is shown. */
  items?: readonly { value: string; label: string }[];
  sheetTitle?: string;
  isOptional?: true;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  /** A mask for the entry. Each 9 stands for one digit. */
  pattern?: string;
}

const mobile = {
  label: appStrings.MOBILE_NUMBER,
  placeholder: '(917) 123 4567',
  kind: 'mobile',
  keyboardType: 'phone-pad',
  pattern: '(999) 999 9999',
} as const;

const RegistrationBirthday: readonly RegistrationField[] = [
  { key: 'DOB', label: texts.ANO_ANG_IYONG_BIRTHDAY, kind: 'ownBirthday' },
];

const RegistrationName: readonly RegistrationField[] = [
  { key: 'firstName', label: appStrings.FIRST_NAME, maxLength: 100 },
  { key: 'middleName', label: texts.MIDDLE_NAME, maxLength: 100 },
  { key: 'familyName', label: appStrings.LAST_NAME, maxLength: 100 },
];

const RegistrationDetails: readonly RegistrationField[] = [
  { key: 'contact', ...mobile },
  { key: 'citizenShip', label: texts.CITIZENSHIP, placeholder: texts.CITIZENSHIP_EXAMPLE, maxLength: 100 },
  { key: 'placeOfBirth', label: texts.PLACE_OF_BIRTH, placeholder: texts.PLACE_OF_BIRTH_EXAMPLE, maxLength: 200 },
  {
    key: 'gender',
    label: texts.GENDER,
    kind: 'choice',
    sheetTitle: texts.SELECT_GENDER,
    items: [
      { value: 'Male', label: texts.MALE },
      { value: 'Female', label: texts.FEMALE },
    ],
  },
  {
    key: 'MaritalStatus',
    label: texts.MARITAL_STATUS,
    kind: 'choice',
    sheetTitle: texts.SELECT_MARITAL_STATUS,
    items: [
      { value: 'Single', label: texts.SINGLE },
      { value: 'Married', label: texts.MARRIED },
      { value: 'Widowed', label: texts.WIDOWED },
      { value: 'Separated', label: texts.SEPARATED },
    ],
  },
];

const RegistrationBeneficiary: readonly RegistrationField[] = [
  { key: 'beneficiaryFirstName', label: appStrings.FIRST_NAME, maxLength: 100 },
  { key: 'beneficiaryFamilyName', label: appStrings.LAST_NAME, maxLength: 100 },
  {
    key: 'beneficiaryRelation',
    label: texts.RELATIONSHIP,
    kind: 'choice',
    sheetTitle: texts.RELASYON_NG_BENEFICIARY,
    items: [
      { value: 'Spouse', label: texts.SPOUSE },
      { value: 'Child', label: texts.CHILD },
      { value: 'Parent', label: texts.PARENT },
      { value: 'Sibling', label: texts.SIBLING },
      { value: 'Other', label: texts.OTHER_RELATIVE },
    ],
  },
  { key: 'beneficiaryDOB', label: texts.BIRTHDAY_NG_BENEFICIARY, kind: 'date', isOptional: true },
  { key: 'beneficiaryContact', ...mobile },
];

const { MY_INSURANCE } = ttiComponentNames;
const { DOBActivity, NameActivity, DetailsActivity, BeneficiaryActivity } = screenNames.InsuranceFlow;

/** The steps of the registration form, in order. */
export const registrationSteps = [
  {
    icon: iconNames.CALENDAR,
    title: texts.YOUR_BIRTHDAY,
    subtitle: texts.SIGURADUHING_TUGMA_SA_VALID_ID,
    fields: RegistrationBirthday,
    screenName: DOBActivity,
    componentName: MY_INSURANCE.myInsuranceDOB,
    startKey: storageKeys.TTI_START_INSURANCE_REGISTRATION,
    buttonName: 'Continue to Registration step 2',
    next: 'insuranceRegistrationName',
    nextStartKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_NAME,
  },
  {
    icon: iconNames.USER,
    title: texts.YOUR_NAME,
    subtitle: texts.SIGURADUHING_TUGMA_SA_VALID_ID,
    fields: RegistrationName,
    screenName: NameActivity,
    componentName: MY_INSURANCE.myInsuranceName,
    startKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_NAME,
    buttonName: 'Continue to insurance Registration step 3',
    next: 'InsuranceRegistrationDetails',
    nextStartKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_DETAILS,
  },
  {
    icon: iconNames.ID_CARD,
    title: texts.YOUR_DETAILS,
    subtitle: texts.SIGURADUHING_TUGMA_SA_VALID_ID,
    fields: RegistrationDetails,
    screenName: DetailsActivity,
    componentName: MY_INSURANCE.myInsuranceDetails,
    startKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_DETAILS,
    buttonName: 'Continue to insurance Registration step 4',
    next: 'InsuranceRegistrationBeneficiary',
    nextStartKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_BENEFECIARY,
  },
  {
    icon: iconNames.USER_PLUS,
    title: texts.YOUR_BENEFICIARY,
    subtitle: texts.ANG_BENEFICIARY_ANG_MAKAKATANGGAP_NG_BENEFITS,
    fields: RegistrationBeneficiary,
    screenName: BeneficiaryActivity,
    componentName: MY_INSURANCE.myInsuranceBeneficiary,
    startKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_BENEFECIARY,
    buttonName: 'Continue to insurance terms',
    next: 'InsuranceTerms',
    nextStartKey: storageKeys.TTI_START_INSURANCE_REGISTRATION_TERMS,
  },
] as const;

/** All fields of the registration, for the review on one screen. */
export const InsuranceReviewDetails = {
  personal: [
    ...RegistrationName,
    ...RegistrationBirthday.map((field) => ({ ...field, label: texts.BIRTHDAY })),
    ...RegistrationDetails,
  ],
  beneficiary: RegistrationBeneficiary,
} as const;

export const Terms = [
  {
    header: texts.COVERAGE,
    labelText: [texts.COVERAGE_WHO, texts.COVERAGE_WHAT, texts.COVERAGE_BENEFICIARY, texts.COVERAGE_COST],
  },
  {
    header: texts.YOUR_PART,
    labelText: [texts.YOUR_PART_TRUTH, texts.YOUR_PART_DATA, texts.YOUR_PART_CONSENT, texts.YOUR_PART_END],
  },
] as const;
