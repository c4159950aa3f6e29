import { dateFormats } from '@/core/values/dateFormats';
import { addDateByUnit } from '@/core/values/dates';
import { get10DigitContact } from '@/core/values/mobileNumbers';
import type { InsuranceDetails } from '@/eservices/state/insuranceContext';
import { InsuranceReviewDetails, type RegistrationField } from './insuranceConstants';

/** All that the insurance asks of a number. */
export const hasTenDigits = (number = '') => /^[1-9]\d{9}$/.test(get10DigitContact(number));

/** Whether everything that these fields need is there. */
export const isAnswered = (fields: readonly RegistrationField[], answers: InsuranceDetails) =>
  fields.every(({ key, kind, isOptional }) =>
    kind === 'mobile' ? hasTenDigits(answers[key]) : isOptional || Boolean(answers[key]),
  );

const yearsBefore = (moment: Date, years: number) => addDateByUnit(moment, dateFormats.yyyyMmDd, -years, 'years');

/** From the 18th birthday to the day before the 64th. A birthday is "YYYY-MM-DD". */
export const isInsurableAge = (birthday: string, now = new Date()) =>
  birthday <= yearsBefore(now, 18) && birthday > yearsBefore(now, 64);

const { personal, beneficiary } = InsuranceReviewDetails;

export const canBeSaved = (details: InsuranceDetails) =>
  isAnswered([...personal, ...beneficiary], details) && isInsurableAge(details.DOB ?? '');
