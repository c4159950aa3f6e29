import { useBackPress } from '@/ui/hooks/useBackHandler';

/** While a request is out, the phone's back button does nothing. */
export const useHandleBackButtonClick = ({ loading }: { loading: boolean }) => useBackPress(() => loading);
