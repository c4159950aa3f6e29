import { envConfig } from '@/core/settings/envConfig';
import { createShortLink } from '@/rewards/requests/createShortLink';

/** A short link that leads others to the app in the store, with the code of who sends it; empty when it can't be made. */
export const buildDynamicReferralLink = (referralCode: string): Promise<string> =>
  createShortLink({
    title: `${envConfig.app} Referral`,
    text: 'Install the app and use the referral code!',
    properties: { feature: 'referral', channel: 'app' },
    data: { canonicalIdentifier: 'canonicalIdentifier' },
    $desktop_url: `${envConfig.PLAY_STORE_ZT_URL}&referrer=${referralCode}`,
  }).catch(() => '');
