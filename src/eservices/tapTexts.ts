import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

/** Texts that explain why the owner can't use a provider now, and what the owner can do about it. */
export const tapTexts = createTexts({
  BLOCKED: ['Hindi mo ito magagamit ngayon', "You can't use this right now"],
  BLOCKED_MESSAGE: [
    'Naka-block ang serbisyong ito sa tindahan mo. I-message kami para matulungan ka.',
    'This service is blocked for your store. Message us and we will help.',
  ],
  SERVICE_UNAVAILABLE: ['Offline muna ang serbisyo', 'The service is offline'],
  SERVICE_OFFLINE_MESSAGE: ['Subukan ulit mamaya.', 'Please try again later.'],
  PROVIDER_UNAVAILABLE: [
    (name: string) => `Hindi muna magagamit ang ${name || 'serbisyo'}`,
    (name: string) => `${name || 'The service'} is temporarily unavailable`,
  ],
  PROVIDER_UNAVAILABLE_MESSAGE: [
    'May problema sa kanila ngayon. Subukan ulit mamaya.',
    'They are having trouble right now. Please try again later.',
  ],
  PARTNER_APP_MISSING: ['Kailangan ang partner app', 'You need the partner app'],
  INSTALL: ['I-install', 'Install'],
  ACTIVATE_KALYO_PLUS: [`Buksan ang ${appStrings.KALYO_PLUS}`, `Open ${appStrings.KALYO_PLUS}`],
  BILLS_NOT_ACTIVATED: [
    'Hindi pa bukas sa tindahan mo ang bayad sa bills. Alamin kung paano ito mabubuksan.',
    'Your store can’t take bill payments yet. See how to open them.',
  ],

  COMPLETE_PROFILE: ['Kumpletuhin ang profile mo', 'Complete your profile'],
  COMPLETE_PROFILE_MESSAGE: [
    'Kaunting detalye na lang ng tindahan mo, at magagamit mo na ang serbisyong ito.',
    'A few more details of your store, and this service can be opened.',
  ],
  SUBMIT_REQUIREMENTS: ['Ituloy', 'Go on'],
  PROFILE_PROCESSING: ['Inihahanda na ang serbisyo', 'Your service is being prepared'],
  PROFILE_PROCESSING_MESSAGE: [
    'Kumpleto na ang profile mo. Subukan ulit mamaya.',
    'Your profile is complete. Please try again later.',
  ],

  // On the home
  BILLS: ['Bills', 'Bills'],
  MORE: ['Iba pa', 'More'],
  MORE_EARNINGS: ['Dagdag kita sa', 'Earn more with'],
  MORE_WAYS_TO_EARN: ['Iba pang paraan para kumita', 'More ways to earn'],
});
