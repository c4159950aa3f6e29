import { useBackPress } from '@/ui/hooks/useBackHandler';

/** Blocks the phone's back button while a request is running. */
export const useHandleBackButtonClick = ({ loading }: { loading: boolean }) => useBackPress(() => loading);
