import { dateFormats } from '@/core/values/dateFormats';
import { addDateByUnit } from '@/core/values/dates';
import { get10DigitContact } from '@/core/values/mobileNumbers';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { InsuranceReviewDetails, type RegistrationField } from './insuranceConstants';

/** The insurance accepts any ten digits that don't start with 0. */
export const hasTenDigits = (number = '') => /^[1-9]\d{9}$/.test(get10DigitContact(number));

/** True if all required fields are filled in. */
export const isAnswered = (fields: readonly RegistrationField[], answers: InsuranceDetails) =>
  fields.every(({ key, kind, isOptional }) =>
    kind === 'mobile' ? hasTenDigits(answers[key]) : isOptional || Boolean(answers[key]),
  );

const yearsBefore = (moment: Date, years: number) => addDateByUnit(moment, dateFormats.yyyyMmDd, -years, 'years');

/** The insurance is for ages 18 to 63. A birthday is "YYYY-MM-DD". */
export const isInsurableAge = (birthday: string, now = new Date()) =>
  birthday <= yearsBefore(now, 18) && birthday > yearsBefore(now, 64);

const { personal, beneficiary } = InsuranceReviewDetails;

export const canBeSaved = (details: InsuranceDetails) =>
  isAnswered([...personal, ...beneficiary], details) && isInsurableAge(details.DOB ?? '');
