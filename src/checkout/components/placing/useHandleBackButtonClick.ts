import { useBackPress } from '@/ui/hooks/useBackHandler';

/** Blocks the phone's back button until a request has ended. */
export const useHandleBackButtonClick = ({ loading }: { loading: boolean }) => useBackPress(() => loading);
