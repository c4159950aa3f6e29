import type { Numeric } from './values';

interface InsuranceBeneficiary {
  firstname?: string;
  lastname?: string;
  relationship?: string;
  birthdate?: string;
  /** "+63" and ten digits. */
  mobile?: string;
}

/** A period in which stores can register for the insurance. The times are in UTC. */
export interface RegistrationPeriod {
  id: Numeric;
  start_at: string;
  end_at: string;
}

/** The store's data at the insurance service. Before the store registers, only `registration_period` is set. */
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
  /** True if the owner still has to check the registered data. */
  for_user_approval?: boolean;
  /** The period in which the store registered. */
  registration_period_id?: Numeric;
  /** The current period. The store may have registered in an earlier one. */
  registration_period?: RegistrationPeriod | null;
  /** The URL of the insurance policy. It is missing until the store is insured. */
  policy_file?: string;
}
