import type { Numeric } from './values';

interface InsuranceBeneficiary {
  firstname?: string;
  lastname?: string;
  relationship?: string;
  birthdate?: string;
  /** "+63" and ten digits, as that of the owner. */
  mobile?: string;
}

/** The span in which stores can register. Its times are universal ones. */
export interface RegistrationPeriod {
  id: Numeric;
  start_at: string;
  end_at: string;
}

/** What the insurance service knows of a store. Before its registration that is the period alone. */
export interface InsuranceRegistration {
  id?: Numeric;
  firstname?: string;
  middlename?: string;
  lastname?: string;
  /** "YYYY-MM-DD". */
  birthdate?: string;
  mobile?: string;
  citizenship?: string;
  birthplace?: string;
  gender?: string;
  marital_status?: string;
  beneficiaries?: readonly InsuranceBeneficiary[];
  /** One of `registration_status`. */
  status?: string;
  /** The owner is asked to look over what was registered. */
  for_user_approval?: boolean;
  /** The period in which it was made. */
  registration_period_id?: Numeric;
  /** The period of today. */
  registration_period?: RegistrationPeriod | null;
  /** The page of the policy, once the store is covered. */
  policy_file?: string;
}
