/** What owners read about setting up an MPIN; the same in every language. */
export const REMIND_MPIN_SETUP_BOTTOMSHEET_DATA = {
  title: 'Secure your account with\na 4-digit password!',
  subDetails: [
    'Ikaw lang ang may access sa\niyong Tokara at Ledra',
    'Hindi mo na kailangan\nmagantay ng OTP',
    'Ma-rerecover mo ang account\nkung mawala ang phone',
  ],
  primaryCTA: { label: 'Create 4-digit password' },
  secondaryCTA: { label: 'Mamaya na lang' },
  confirmationMesgs: {
    successTitle: 'Password Created!',
    successSubTitle:
      'Para sa security ng iyong \n account, huwag ibahagi ito kahit \n kanino, kahit sa Zentaro \n employee.',
    successButtonLabel: 'Back to Account & Security',
    failedTitle: 'Unable to \n create password',
    failedSubTitle: 'Maaaring subukan muli.',
    failedButtonLabel: 'Try again',
  },
} as const;

/** How the current MPIN is asked for before it is changed. */
export const CHANGE_MPIN_DATA = {
  title: 'Enter current password',
  subTitle: 'Para mapatunayan na ikaw ang may ari ng account, ilagay ang current password',
} as const;
