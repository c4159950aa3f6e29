import { testIds } from '@/auth/testIds';
import { envConfig } from '@/core/settings/envConfig';
import type { Palette } from '@/ui/theme/palette';
import type { LoginMethods } from './loginMethods';
import { isMPINReset, isMPINSetup } from './mpinFlowHelpers';
import { VERIFICATION_OPTIONS } from './verificationOptionTables';

interface OptionsInput {
  onPressVerifyOTP?: () => void;
  onPressVerifyMPIN?: () => void;
  onPressVerifyViberOTP?: () => void;
  onVoiceOTPPress?: () => void;
  authMethods: LoginMethods;
  appTheme: Palette;
}

const { VIA_MPIN, VIA_SMS_OTP, VIA_VIBER_OTP, VIA_VOICE_OTP } = VERIFICATION_OPTIONS;
type Way = typeof VIA_MPIN | typeof VIA_SMS_OTP | typeof VIA_VIBER_OTP | typeof VIA_VOICE_OTP;

const doNothing = () => {};

/** The buttons for the verification methods, in the order in which they are shown. */
export const getLoginOptions = ({ authMethods, appTheme, ...press }: OptionsInput) => {
  const option = (
    way: Way,
    onPress: (() => void) | undefined,
    [show, disabled, blockedUntilTime]: [boolean, boolean, string | null],
    testID: string,
  ) => ({
    onPress: onPress ?? doNothing,
    label: way.CTA_LABEL,
    disabledLabel: way.DISABLED_CTA_LABEL,
    iconSVG: way.CTA_ICON_SVG,
    iconBgColor: way.CTA_ICON_BG(appTheme),
    show,
    disabled,
    blockedUntilTime,
    testID,
  });
  const methods = authMethods;
  return [
    option(
      VIA_MPIN,
      press.onPressVerifyMPIN,
      [envConfig.IS_MPIN_ALLOWED && methods.mpinShow, methods.mpinBlocked, methods.mpinBlockedUntil],
      testIds.MPIN_BUTTON,
    ),
    option(
      VIA_SMS_OTP,
      press.onPressVerifyOTP,
      [methods.smsOTPShow, methods.smsOTPBlocked, methods.smsOTPBlockedUntil],
      testIds.OTP_BUTTON,
    ),
    option(
      VIA_VIBER_OTP,
      press.onPressVerifyViberOTP,
      [methods.viberOTPShow, methods.viberOTPBlocked, methods.viberOTPBlockedUntil],
      testIds.VIBER_BUTTON,
    ),
    option(
      VIA_VOICE_OTP,
      press.onVoiceOTPPress,
      [methods.callOTPShow, methods.callOTPBlocked, methods.callOTPlockedUntil],
      testIds.OTP_VOICE_BUTTON,
    ),
  ] as const;
};

interface SignUpChannels {
  onSMSOTPPress: () => void;
  onViberOTPPress: () => void;
  onVoiceOTPPress: () => void;
  loginMethods: LoginMethods;
  appTheme: Palette;
}

/** The ways to send the code of a sign-up. The MPIN is left out, because a new owner has none. */
export const getMappedLoginMethods = ({ onSMSOTPPress, onViberOTPPress, onVoiceOTPPress, ...input }: SignUpChannels) =>
  getLoginOptions({
    authMethods: input.loginMethods,
    appTheme: input.appTheme,
    onPressVerifyOTP: onSMSOTPPress,
    onPressVerifyViberOTP: onViberOTPPress,
    onVoiceOTPPress,
  }).slice(1);

/** The verification methods that the owner can choose. A method that isn't offered is `false`. */
export const getVerificationOptions = ({ source, ...input }: OptionsInput & { source?: string }) => {
  const [mpin, sms, viber, voice] = getLoginOptions(input);
  const isForMpin = isMPINSetup(source) || isMPINReset(source);
  return [!isForMpin && mpin, sms, viber, isForMpin && voice] as const;
};

type Methods = Partial<LoginMethods>;

/** Despite its name, returns a list. It has the labels of the verification methods that the owner can use now. */
export const getAuthMethodsCommaSeparated = (methods: Methods = {}) =>
  [
    methods.smsOTPShow && !methods.smsOTPBlocked && VIA_SMS_OTP.CTA_LABEL,
    methods.viberOTPShow && !methods.viberOTPBlocked && VIA_VIBER_OTP.CTA_LABEL,
    methods.callOTPShow && !methods.callOTPBlocked && VIA_VOICE_OTP.CTA_LABEL,
    methods.mpinShow && !methods.mpinBlocked && VIA_MPIN.CTA_LABEL,
  ].filter((label) => label !== false && label !== undefined);

/** The names under which events report the verification methods that aren't blocked. */
export const availableAuthenticationMethods = (methods: Methods = {}) =>
  [
    !methods.smsOTPBlocked && VERIFICATION_OPTIONS.OTP_VIA_TEXT,
    !methods.mpinBlocked && VERIFICATION_OPTIONS.MPIN,
    !methods.viberOTPBlocked && VERIFICATION_OPTIONS.OTP_VIA_VIBER,
    !methods.callOTPBlocked && VERIFICATION_OPTIONS.OTP_VIA_VOICE_CALL,
  ].filter((name) => name !== false);

/** The names under which events report the blocked verification methods. The voice call is never included. */
export const unAvailableAuthenticationMethods = (methods: Methods = {}) =>
  [
    methods.smsOTPBlocked && VERIFICATION_OPTIONS.OTP_VIA_TEXT,
    methods.mpinBlocked && VERIFICATION_OPTIONS.MPIN,
    methods.viberOTPBlocked && VERIFICATION_OPTIONS.OTP_VIA_VIBER,
  ].filter((name) => typeof name === 'string');
