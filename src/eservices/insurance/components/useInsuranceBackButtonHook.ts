import { navigate } from '@/core/navigation';

/** The back button of a later step leads to the first step. */
export const useInsuranceBackButtonHook = () => ({ handleOnPress: () => navigate('insuranceHome') });
