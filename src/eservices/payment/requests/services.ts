import { eServiceTypes } from '@/contract/settings';
import type { ByService } from '@/eservices/state/eServicesDataSlice';
import { bills } from './bills';
import { cashIns } from './cashIns';
import { creditBills } from './creditBills';
import { digitalCodes } from './digitalCodes';
import { loads } from './loads';
import { remittances } from './remittances';
import type { ServicePayments } from './servicePayments';

export const services: ByService<ServicePayments> = {
  [eServiceTypes.DB_TELCO]: loads,
  [eServiceTypes.DB_WALLETS]: cashIns,
  [eServiceTypes.DB_BILLERS]: bills,
  [eServiceTypes.DB_DIGITAL]: digitalCodes,
  [eServiceTypes.DB_FINANCE]: remittances,
  [eServiceTypes.DB_LEDRA]: creditBills,
};
