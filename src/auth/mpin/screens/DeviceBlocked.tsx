import { Text, View } from 'react-native';
import { ttiComponentNames } from '@/analytics/timingNames';
import { HotlineButton } from '@/auth/components/HotlineButton';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { Strong } from '@/auth/components/Strong';
import { CallCentreOptions } from '@/auth/mpin/components/CallCentreOptions';
import { useReportOpenTime } from '@/auth/mpin/components/useReportOpenTime';
import { mpinTexts } from '@/auth/mpinTexts';
import { describeDeviceBlock } from '@/auth/rules/blockedDevice';
import { getScreenObject } from '@/auth/rules/mpinFlowHelpers';
import { texts } from '@/auth/texts';
import { MPIN_BLOCKED_TYPES } from '@/contract/mpin';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { closeApp } from '@/platform/device/backButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shown if the device is blocked, or if the answers to the security questions were wrong too often. */
const DeviceBlocked = ({ route }: ScreenProps<'DeviceBlocked'>) => {
  const { Type, hasCallZentaroHotline, mobile, startTime } = route.params;
  const styles = useStyles();
  const isDeviceBlocked = Type !== MPIN_BLOCKED_TYPES.REQUEST_FAILED;
  const { screenName, ...message } = getScreenObject(Type, isDeviceBlocked);
  const { reason, hours, until } = describeDeviceBlock(route.params);
  const number = mobile === undefined ? String(keyValueStore.get(storageKeys.CONTACT_NO)) : mobile && `0${mobile}`;
  useReportOpenTime({ componentName: ttiComponentNames.MPIN_FLOW.FORGOT_PASSWORD, screenName, startTime });

  const renderDescription = () => (
    <Text>
      {reason || mpinTexts.PARA_SA_SECURITY_NG_IYONG_ACCOUNT}
      {hours > 0 && `\n${mpinTexts.CAN_TRY_AGAIN_IN} `}
      {hours > 0 && <Strong isFigure>{texts.HOURS(hours)}</Strong>}
      {hours > 0 && (until ? ` (${until.replaceAll(' ', '\u00a0')}).` : '.')}
    </Text>
  );

  return (
    <MessageScreen
      {...message}
      screenName={screenName}
      // A blocked device may not open other screens, so the back button closes the app. When the app starts again, it
      // asks the server whether the device is still blocked.
      onPressBack={isDeviceBlocked ? closeApp : undefined}
      getDescription={renderDescription}
      footer={(hasCallZentaroHotline || number === '') && <HotlineButton screenName={screenName} />}
    >
      {number !== '' && (
        <View style={styles.options}>
          <Text style={styles.note}>{mpinTexts.PARA_MA_UNBLOCK_MAAARING_SUBUKAN}</Text>
          <CallCentreOptions
            isSignedOut
            mobile={number}
            ticketSubLabel={mpinTexts.ANTAYIN_ANG_TAWAG_NG_CALL_CENTER_REPRESENTATIVE}
            ticketButtonName={ButtonNames.CREATE_PASSWORD_RESET_TICKET}
            screenName={screenName}
          />
          <Text style={styles.note}>{mpinTexts.KUNG_IKAW_AY_NAKAPAG_FILE_NG_TICKET}</Text>
        </View>
      )}
    </MessageScreen>
  );
};

export default DeviceBlocked;

const useStyles = createStyles((theme) => ({
  options: { paddingHorizontal: 20, paddingTop: 20 },
  note: { ...Typography.regularText, ...TextSize.text, paddingVertical: 4, color: theme.textMid },
}));
