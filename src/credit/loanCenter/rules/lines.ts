import { LedraServiceTypeIds, LedraServiceTypes } from '@/contract/credit';
import type { CreditService } from '@/contract/records/credit';
import { getCreditState, getInitialCreditState } from '@/credit/rules/creditStates';

const { SERVICE, SERVICE_GROUP } = LedraServiceTypes;

/** The state of each line of store credit, including the lines that the store doesn't have. */
export const loanCenterLines = (creditServices: readonly CreditService[]) =>
  getInitialCreditState().map((missing) => {
    const { serviceTypeId } = missing;
    const type = serviceTypeId === LedraServiceTypeIds.SERVICE_TYPE_CASHLOAN ? SERVICE : SERVICE_GROUP;
    const line = creditServices.find((one) => one.type === type && String(one.service_group_id) === serviceTypeId);
    return line ? getCreditState(line) : missing;
  });
