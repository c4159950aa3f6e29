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

/** A registration under review: what was answered, and the service's id of it. */
export type InsuranceDetails = Partial<typeof emptyAnswers> & { id?: Numeric };

/** What the owner has answered on the way to a free insurance. */
export const InsuranceContext = sharedContext(emptyAnswers);

export const updateInsuranceContext = InsuranceContext.update;
