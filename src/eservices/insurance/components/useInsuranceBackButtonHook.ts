import { navigate } from '@/core/navigation';

/** In the later steps of the registration, the back button opens the first step. */
export const useInsuranceBackButtonHook = () => ({ handleOnPress: () => navigate('insuranceHome') });
