import { navigate } from '@/core/navigation';

/** Back from any later step leads to the first one. */
export const useInsuranceBackButtonHook = () => ({ handleOnPress: () => navigate('insuranceHome') });
