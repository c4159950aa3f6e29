import { nameTable } from '@/contract/nameTable';

/** What an owner proves to be allowed to do; goes with the events of each step. */
export const appSecurityUseCases = nameTable([
  'BillsPay',
  'CashIn',
  'CreatePassword',
  'Login',
  'Remittance',
  'ResetPassword',
  'SignUp',
  'Telco',
]);
