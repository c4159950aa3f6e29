import type { Feature } from '@/core/feature';
import { activeSpinMissionSlice } from './state/activeSpinMissionSlice';
import { missionsSlice } from './state/missionsSlice';
import { referredCodeSlice } from './state/referredCodeSlice';
import { shipperTopUpVisibilitySlice } from './state/shipperTopUpVisibilitySlice';

export const rewards: Feature = {
  state: [
    { slice: missionsSlice },
    { slice: activeSpinMissionSlice },
    { slice: referredCodeSlice },
    { slice: shipperTopUpVisibilitySlice },
  ],
};
