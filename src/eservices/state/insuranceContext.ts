import { sharedContext } from '@/core/sharedContext';

/** What the owner has answered on the way to a free insurance. */
export const InsuranceContext = sharedContext({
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
});

export const updateInsuranceContext = InsuranceContext.update;
