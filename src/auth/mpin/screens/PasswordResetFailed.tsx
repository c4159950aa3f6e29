import { Text } from 'react-native';
import { returnToAccountDetails } from '@/auth/mpin/components/leaveMpinScreens';
import { ResetHelp } from '@/auth/mpin/components/ResetHelp';
import { getPasswordResetScreenData } from '@/auth/rules/mpinFlowHelpers';
import { PASSWORD_RESET_FAILED } from '@/auth/rules/mpinScreenTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { TextSize, Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

/** Tells the owner that the app could not replace the MPIN, and offers help. */
const PasswordResetFailed = ({ route, navigation }: ScreenProps<'PasswordResetFailed'>) => (
  <ResetHelp
    params={route.params}
    screenName={screenNames.MPIN.PasswordResetFailed}
    {...getPasswordResetScreenData()}
    ticketButtonName={ButtonNames.CREATE_PASSWORD_RESET_TICKET}
    onPressBack={route.params.isLoginFlow ? undefined : () => returnToAccountDetails(navigation)}
  >
    <Text style={[styles.message, { color: useTheme().textMid }]}>{PASSWORD_RESET_FAILED.MESSAGE}</Text>
  </ResetHelp>
);

export default PasswordResetFailed;

const styles = {
  message: { ...Typography.regularText, ...TextSize.lead, paddingHorizontal: 24, textAlign: 'center' },
} as const;
