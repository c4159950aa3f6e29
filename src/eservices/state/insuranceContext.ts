import type { Numeric } from '@/contract/records/values';
import { sharedContext } from '@/core/state/sharedContext';

const emptyAnswers = {
  /** "YYYY-MM-DD". */
  DOB: '',
  firstName: '',
  middleName: '',
  familyName: '',
  contact: '',
  citizenShip: '',
  placeOfBirth: '',
  gender: '',
  MaritalStatus: '',
  beneficiaryFirstName: '',
  beneficiaryFamilyName: '',
  beneficiaryRelation: '',
  beneficiaryDOB: '',
  beneficiaryContact: '',
};

/** The answers of a registration. `id` is set if the service already has the registration. */
export type InsuranceDetails = Partial<typeof emptyAnswers> & { id?: Numeric };

/** The owner's answers in the registration for the free insurance. */
export const InsuranceContext = sharedContext(emptyAnswers);

export const updateInsuranceContext = InsuranceContext.update;
