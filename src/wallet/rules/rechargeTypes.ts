import type { RechargeType } from '@/contract/records/topUp';

/** Its limits and fee; without any when the service doesn't name it. */
export const getRechargeTypeById = (
  id: string | number | undefined,
  rechargeTypes: readonly RechargeType[] = [],
): Partial<RechargeType> => rechargeTypes.find((type) => String(type.id) === String(id)) ?? {};
