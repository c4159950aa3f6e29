import { createTexts } from '@/core/texts';

/** Texts about the tiers. To get a tier's name, use the tier as the key, such as `tierTexts.GOLD`. */
export const tierTexts = createTexts({
  BRONZE: ['Bronze', 'Bronze'],
  SILVER: ['Silver', 'Silver'],
  GOLD: ['Gold', 'Gold'],
  PLATINUM: ['Platinum', 'Platinum'],
  ACCOUNT: ['account', 'account'],
  UPGRADE_TO_DO_MORE: [
    (tier: string) => `Mag-upgrade sa ${tier} para mas marami kang magawa`,
    (tier: string) => `Upgrade to ${tier} to do more`,
  ],

  ACCOUNT_UPGRADED_SUCCESSFULLY: ['Na-upgrade na ang account mo.', 'Your account is upgraded.'],
  UPGRADE_IS_BEING_CHECKED: [
    'Natanggap na namin ito. Sasabihin namin kapag na-upgrade na ang account mo.',
    'We have got it. We will tell you once your account is upgraded.',
  ],
  OPEN_SETTINGS_YOURSELF: [
    'Buksan ang settings ng phone o browser mo at payagan ang location.',
    'Open the settings of your phone or browser and allow the location.',
  ],

  UPGRADE_YOUR_ACCOUNT_TO_SILVER: ['I-upgrade ang account mo sa Silver', 'Upgrade your account to Silver'],
  UNLOCK_SILVER_FEATURES: [
    'Puwede ka nang mag-alok ng load, cash-in at QR\u00a0Ph.',
    'You can then offer load, cash-in and QR\u00a0Ph.',
  ],
  UPGRADE_TO_SILVER_2: ['Mag-upgrade sa Silver', 'Upgrade to Silver'],

  HIGHEST_TIER: [
    'Ito na ang pinakamataas na puwede mong hingin sa app.',
    'This is the highest that you can ask for in the app.',
  ],
  TIER_NOT_KNOWN: [
    'Hindi namin mabasa ngayon kung ano ang account mo. Subukan ulit mamaya.',
    'We can’t read right now which account you have. Please try again later.',
  ],
});
