import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';

/** The store's coins; first what they are, to an owner who hasn't been told. */
export const openWallet = () => navigate('TokaraStack', { ttiTimeStart: getCurrentTime() });
