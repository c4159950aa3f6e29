import { mpinTexts } from '@/auth/mpinTexts';
import { isMPINReset } from '@/auth/rules/mpinFlowHelpers';
import { VERIFICATION_SCREEN_DATA } from '@/auth/rules/mpinScreenTexts';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { getProfile } from '@/profile/rules/profile';
import { CHANGE_MPIN_DATA } from './mpinSetupTexts';

interface Question {
  source: string;
  /** Ten digits. */
  mobile: string;
  /** A message from the server for the owner. */
  message?: string;
}

/**
 * The title and subtitle that ask for the MPIN. They greet the owner by name if this phone knows whose number it is.
 */
export const mpinQuestion = ({ source, mobile, message }: Question) => {
  if (isMPINReset(source)) return { title: CHANGE_MPIN_DATA.title, subtitle: CHANGE_MPIN_DATA.subTitle };
  const { customer_name, contact_no = '' } = getProfile().fmcg_profile.account?.store ?? {};
  return customer_name && lastTenDigits(contact_no) === mobile
    ? { title: mpinTexts.HELLO(customer_name), subtitle: message || mpinTexts.ENTER_4_DIGITS }
    : { title: VERIFICATION_SCREEN_DATA.title, subtitle: message || VERIFICATION_SCREEN_DATA.subTitle };
};
