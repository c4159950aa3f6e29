import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { type DeliveryFeeModifiers, getNextDayCutoffTime } from '@/checkout/rules/dates/dateOffers';
import { isDeliveryPriorityFeeEnabled } from '@/checkout/rules/dates/deliveryDates';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { DeliveryDate } from '@/contract/records/order';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { clusterDeliveryInfoSlice } from '@/goods/state/clusterDeliveryInfoSlice';

const none: readonly DeliveryDate[] = [];

interface Dates {
  availableDeliveryDates?: readonly DeliveryDate[];
  /** True if the feature flag alone decides about the priority fee, and the dates don't count. */
  ignoreAvailableDeliveryDates?: boolean;
}

/** The kinds of delivery that the store has, and the latest time to order for tomorrow. */
export const useGetDeliveryFeeModifiers = ({
  availableDeliveryDates = none,
  ignoreAvailableDeliveryDates = false,
}: Dates = {}): DeliveryFeeModifiers => {
  const cutOffTime = useSelector(clusterDeliveryInfoSlice.selectors.cutOffTime);
  return useMemo(() => {
    const isPriorityDeliveryEnabled = isDeliveryPriorityFeeEnabled(
      availableDeliveryDates,
      ignoreAvailableDeliveryDates,
    );
    const isSameDayDeliveryEnabled = isFlagEnabled(featureFlagKeys.IS_SAME_DAY_DELIVERY_ENABLED);
    const isNextDayDeliveryEnabled = isFlagEnabled(featureFlagKeys.IS_NEXT_DAY_DELIVERY_ENABLED);
    return {
      finalNextDayCutoffTime: getNextDayCutoffTime(cutOffTime),
      isPriorityDeliveryEnabled,
      isSameDayDeliveryEnabled,
      isNextDayDeliveryEnabled,
      isSingleMissionDelivery: isFlagEnabled(featureFlagKeys.IS_SINGLE_MISSION_DELIVERY_ENABLED),
      isFlexibleDeliveryEnabled: isFlagEnabled(featureFlagKeys.IS_FLEXIBLE_DELIVERY_DATES_ENABLED),
      isExpressDelivery: isPriorityDeliveryEnabled || isSameDayDeliveryEnabled || isNextDayDeliveryEnabled,
    };
  }, [cutOffTime, availableDeliveryDates, ignoreAvailableDeliveryDates]);
};
