import type { StoreTier } from '@/contract/records/profile';
import { stateSlice } from '@/core/state/stateSlice';

interface UpgradeProfileState {
  tier: StoreTier;
  cirterion: Readonly<Record<string, unknown>>;
  educationScreenViewed: boolean;
}

const initialState: UpgradeProfileState = {
  tier: { name: 'BRONZE', code: '0', cover_type: '', service_mapping: {} },
  cirterion: {},
  educationScreenViewed: false,
};

export const upgradeProfileSlice = stateSlice('upgradeProfileReducer', initialState, () => ({
  updateTierDetails: (state, tier?: StoreTier) => ({ ...state, tier: { ...tier } }),
  updateCriterionDetails: (state, criterion?: UpgradeProfileState['cirterion']) => ({
    ...state,
    cirterion: { ...criterion },
  }),
  setEducationScreenViewed: (state) => ({ ...state, educationScreenViewed: true }),
}));

export const { updateTierDetails, updateCriterionDetails, setEducationScreenViewed } = upgradeProfileSlice.actions;
