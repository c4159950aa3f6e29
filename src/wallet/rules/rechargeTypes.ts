import type { RechargeType } from '@/contract/records/topUp';

/** The recharge type with its limits and fee. It is empty if the service doesn't offer this type. */
export const getRechargeTypeById = (
  id: string | number | undefined,
  rechargeTypes: readonly RechargeType[] = [],
): Partial<RechargeType> => rechargeTypes.find((type) => String(type.id) === String(id)) ?? {};
