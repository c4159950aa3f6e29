import type { ChallengeReward } from '@/contract/records/priceChallenge';
import { envConfig } from '@/core/settings/envConfig';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { createShortLink } from '@/rewards/requests/createShortLink';
import { Toast } from '@/ui/overlays/Toast';

/** The rewards, in pesos, that have their own picture in the shared link. */
const pictured = [20, 4, 2, 1, 0.5];

const pictureOf = (amount: number) =>
  pictured.includes(amount) ? `${envConfig.VALURO_SHARE_IMAGE_URL}${amount}.svg` : '';

export const shareText = (amount: unknown) => [texts.I_JUST_WON, amount, texts.TOKARA_BY_PLAYING_VALURO].join(' ');

/** Makes a short link that shows a reward and leads to the challenge. Returns an empty text if that fails. */
export const generateValuroLink = ({ description, image, amount }: ChallengeReward): Promise<string> =>
  createShortLink({
    title: 'Zentaro',
    text: description || shareText(amount),
    picture: image || pictureOf(Number(amount)),
    properties: { feature: 'share', channel: 'web', stage: 'new' },
    data: { canonicalIdentifier: 'canonicalIdentifier' },
    $desktop_url: `https://${envConfig.DEEPLINK_DOMAIN}/valurohome`,
  }).catch((error: Error) => {
    Toast({ message: `Link Error: ${error.message}` });
    return '';
  });
