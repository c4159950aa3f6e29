import { signUpConstants } from '@/auth/signUp/rules/signUpConstants';
import { envConfig } from '@/core/settings/envConfig';

const { TERMS_PRIVACY_POPUP_MAIN } = signUpConstants;
const [, terms, , privacyPolicy] = TERMS_PRIVACY_POPUP_MAIN.TEXT_COPIES.instructions;

/** A part of the sentence about the policies. It is a link if `URL` and `REDIRECTION_URL` are set. */
export interface PolicyRun {
  text: string;
  /** Despite its name, this is the link's name in events. The address is in `REDIRECTION_URL`. */
  URL?: string;
  REDIRECTION_URL?: string;
}

/** The text about the policies in the Filipino editions. */
export const termsPrivacyTexts = {
  TERMS_PRIVACY_POPUP_MAIN: {
    ...TERMS_PRIVACY_POPUP_MAIN,
    TEXT_COPIES: {
      ...TERMS_PRIVACY_POPUP_MAIN.TEXT_COPIES,
      privacy_title: 'Para tumuloy, kailangan pumayag sa aming policies',
      instructions: [
        { text: `Pumapayag ako sa guidelines ng ${envConfig.app} ` },
        terms,
        { text: `. Naintindihan ko rin ang ${envConfig.app} ` },
        privacyPolicy,
        { text: ' at kung paano ginagamit ang aking data para ipaganda ang aking app experience.' },
      ],
    },
  },
} as const;
