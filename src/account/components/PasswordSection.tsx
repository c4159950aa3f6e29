import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { accountDetailsTexts as texts } from '@/account/accountDetailsTexts';
import { getCurrentTime } from '@/analytics/timing';
import { useGetMpinStatus } from '@/auth/mpin/requests/useGetMpinStatus';
import type { MpinSummary } from '@/auth/mpin/rules/mpinSummary';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { screenNames } from '@/contract/names/screenNames';
import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useScreenReturn } from '@/core/screenFocus';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { AccountInfo, VerificationInfo } from './AccountInfo';

export const navigateToMyAccountCreatePasswordScreen = (params: RouteParams<'MyAccountCreatePassword'> = {}) =>
  navigate('MyAccountCreatePassword', params);

const changePassword = () =>
  navigate('MPINStack', {
    screen: 'VerificationScreen',
    params: { source: MPIN_SOURCES.MPIN_RESET, startTime: getCurrentTime() },
  });

/** The row for the 4-digit password. It is hidden until the server has sent the password's status. */
export const PasswordSection = () => {
  const styles = useStyles();
  const [mpin, setMpin] = useState<MpinSummary>();
  const [openedAt] = useState(getCurrentTime);
  const { callGetMpinStatus } = useGetMpinStatus({ onCompleted: setMpin });
  useEffect(callGetMpinStatus, []);
  useScreenReturn(callGetMpinStatus);
  if (!mpin?.isMpinEnabled) return null;

  const createPassword = () =>
    navigateToMyAccountCreatePasswordScreen({
      timeSpent: getCurrentTime() - openedAt,
      screenName: screenNames.AccountDetails,
    });
  return (
    <View>
      <Text style={styles.title} accessibilityRole="header">
        {texts.VERIFICATION_TITLE}
      </Text>
      <Text style={styles.subtitle}>{texts.VERIFICATION_SUB_TITLE}</Text>
      {mpin.isResetRequestPending ? (
        <AccountInfo label={texts.PASSWORD} value={texts.WE_WILL_CALL} isMasked={false} />
      ) : (
        <VerificationInfo
          label={texts.PASSWORD}
          value={mpin.status ? texts.CHANGE_4DIGIT_PASSWORD : texts.CREATE_4DIGIT_PASSWORD}
          handleClick={mpin.status ? changePassword : createPassword}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, paddingTop: 20, paddingHorizontal: 14, color: theme.textHigh },
  subtitle: {
    ...Typography.regularText,
    ...TextSize.row,
    paddingBottom: 8,
    paddingHorizontal: 14,
    color: theme.textMid,
  },
}));
