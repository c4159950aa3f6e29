import { envConfig } from '@/core/settings/envConfig';
import { createShortLink } from '@/rewards/requests/createShortLink';

/** Makes a short link to the app's download page, with the referral code. Returns an empty text if that fails. */
export const buildDynamicReferralLink = (referralCode: string): Promise<string> =>
  createShortLink({
    title: `${envConfig.app} Referral`,
    text: 'Install the app and use the referral code!',
    properties: { feature: 'referral', channel: 'app' },
    data: { canonicalIdentifier: 'canonicalIdentifier' },
    $desktop_url: `${envConfig.PLAY_STORE_ZT_URL}&referrer=${referralCode}`,
  }).catch(() => '');
