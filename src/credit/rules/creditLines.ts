import { LedraServiceTypeIds, LedraServiceTypes } from '@/contract/credit';
import type { CreditService } from '@/contract/records/credit';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';

type Lines = readonly CreditService[];
type LimitType = keyof typeof LedraServiceTypes;

const { SERVICE_TYPE_VUDARUR, SERVICE_TYPE_DURIDU } = LedraServiceTypeIds;

/** The credit lines of this type that are switched on, at most one for each id in `typeIds`. */
export const getEnabledCreditServiceByTypeIds = (
  creditServices: Lines = [],
  type?: LimitType,
  typeIds: readonly string[] = [],
): CreditService[] => {
  const picked = new Map<string, CreditService>();
  for (const line of creditServices) {
    const id = String(line.type_id);
    if (typeIds.includes(id) && !picked.has(id) && line.type === type && toBoolean(line.is_enabled)) {
      picked.set(id, line);
    }
  }
  return [...picked.values()];
};

/** The credit lines with this key and type. The key says what the lines are for, such as a cash loan. */
export const getCreditServiceOptionsByKey = (creditServices: Lines = [], key?: string, type?: LimitType) =>
  creditServices.filter((line) => line.credit_service_key === key && line.type === type);

/** True if a credit line that can pay for this service is switched on. */
export const isLedraAvailableByService = ({
  creditServiceKey,
  creditServices = [],
}: {
  creditServiceKey?: string;
  creditServices?: Lines;
}) =>
  Boolean(creditServiceKey) &&
  creditServices.some((line) => line.credit_service_key === creditServiceKey && toBoolean(line.is_enabled));

/** How much is left of all credit, and of today's credit if the store has a daily limit. */
export const getDailyAndOverallLimits = (creditServices: Lines = []) => {
  const overall = creditServices.find(({ type }) => type === LedraServiceTypes.OVERALL);
  return { dailyLimit: overall?.daily_available_limit ?? null, overallLimit: overall?.available_limit ?? 0 };
};

/**
 * How much is left of the credit lines for stock and for services, and the limits of these lines. If the store has
 * neither line, these four amounts are -1.
 */
export const getLedraAmounts = (creditServices: Lines = []) => {
  const lines = getEnabledCreditServiceByTypeIds(creditServices, LedraServiceTypes.SERVICE_GROUP, [
    SERVICE_TYPE_VUDARUR,
    SERVICE_TYPE_DURIDU,
  ]);
  const lineOf = (id: string): Partial<CreditService> => lines.find(({ type_id }) => String(type_id) === id) ?? {};
  const amount = (value: unknown) => (lines.length ? toNumber(value) : -1);
  const vudarurResult = lineOf(SERVICE_TYPE_VUDARUR);
  const duriduResult = lineOf(SERVICE_TYPE_DURIDU);
  const { dailyLimit, overallLimit } = getDailyAndOverallLimits(creditServices);
  return {
    vudarurResult,
    duriduResult,
    vudarurLimit: amount(vudarurResult.available_limit),
    duriduLimit: amount(duriduResult.available_limit),
    vudarurMaxAmount: amount(vudarurResult.max_limit),
    duriduMaxAmount: amount(duriduResult.max_limit),
    dailyLimit: dailyLimit === null ? null : toNumber(dailyLimit),
    overallLimit: toNumber(overallLimit),
  };
};
