import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ttiComponentNames } from '@/analytics/timingNames';
import { HotlineButton } from '@/auth/components/HotlineButton';
import { ImageText } from '@/auth/components/ImageText';
import { RenderItemOption } from '@/auth/components/RenderItemOption';
import { useAskForCall } from '@/auth/components/useAskForCall';
import { useReportOpenTime } from '@/auth/components/useReportOpenTime';
import { mpinTexts } from '@/auth/mpinTexts';
import { describeDeviceBlock } from '@/auth/rules/blockedDevice';
import { getScreenObject } from '@/auth/rules/mpinFlowHelpers';
import { PASSWORD_RESET_FAILED } from '@/auth/tables/mpinScreenTexts';
import { ButtonNames } from '@/contract/buttonNames';
import { iconNames } from '@/contract/iconNames';
import { MPIN_BLOCKED_TYPES } from '@/contract/mpin';
import { storageKeys } from '@/contract/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { invokeDialer } from '@/core/invokeDialer';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { exitApp } from '@/platform/backButton';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const { customer, tel } = PASSWORD_RESET_FAILED.options;

/** Where an owner stands whose device is blocked, or whose answers to the security questions were wrong. */
const DeviceBlocked = ({ route }: ScreenProps<'DeviceBlocked'>) => {
  const { Type, hasCallZentaroHotline, mobile, startTime } = route.params;
  const styles = useStyles(build);
  const { askForCall, pending } = useAskForCall();
  const isDeviceBlocked = Type !== MPIN_BLOCKED_TYPES.REQUEST_FAILED;
  const { screenName, metaDataParam, heading, image } = getScreenObject(Type, isDeviceBlocked);
  const { reason, hours, until } = describeDeviceBlock(route.params);
  const number = mobile ? `0${mobile}` : String(keyValueStore.get(storageKeys.CONTACT_NO));
  useReportOpenTime({ componentName: ttiComponentNames.MPIN_FLOW.FORGOT_PASSWORD, screenName, startTime });

  const press = (buttonName: string, action: () => void) => () => {
    click_button({ parameters: { 'Button Name': buttonName, current_screen_name: screenName } });
    action();
  };

  const renderDescription = () => (
    <Text>
      {reason || mpinTexts.PARA_SA_SECURITY_NG_IYONG_ACCOUNT}
      {hours > 0 && `\n${mpinTexts.CAN_TRY_AGAIN_IN} `}
      {hours > 0 && <Text style={styles.accent}>{`${hours} ${mpinTexts.HOURS}`}</Text>}
      {hours > 0 && (until ? ` (${until}).` : '.')}
    </Text>
  );

  return (
    <SimpleTemplate
      screenName={screenName}
      metaDataParam={metaDataParam}
      backgroundColor={styles.ground.backgroundColor}
      showCartButton={false}
      iconText=""
      // Behind a blocked device lies nothing that it may open. The next start asks the server again.
      onPressBack={isDeviceBlocked ? exitApp : undefined}
    >
      <LoadingModal show={pending !== ''} message={pending} />
      <ScrollView contentContainerStyle={styles.content}>
        <ImageText image={image} heading={heading} getDescription={renderDescription} />
        <View style={styles.options}>
          <Text style={styles.note}>{mpinTexts.PARA_MA_UNBLOCK_MAAARING_SUBUKAN}</Text>
          {number ? (
            <RenderItemOption
              icon={iconNames.USER_HEADSET}
              label={customer.label}
              subLabel={mpinTexts.ANTAYIN_ANG_TAWAG_NG_CALL_CENTER_REPRESENTATIVE}
              onPressButton={press(ButtonNames.CREATE_PASSWORD_RESET_TICKET, () => askForCall(true, number))}
            />
          ) : null}
          <RenderItemOption
            icon={iconNames.PHONE}
            {...tel}
            onPressButton={press(ButtonNames.CALL_ZENTARO, () => invokeDialer(envConfig.HELPLINE_NUMBER))}
          />
          <Text style={styles.note}>{mpinTexts.KUNG_IKAW_AY_NAKAPAG_FILE_NG_TICKET}</Text>
        </View>
      </ScrollView>
      {hasCallZentaroHotline && (
        <View style={styles.footer}>
          <HotlineButton screenName={screenName} />
        </View>
      )}
    </SimpleTemplate>
  );
};

export default DeviceBlocked;

const build = (theme: Palette) =>
  ({
    ground: { backgroundColor: theme.surface },
    content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
    accent: { ...Typography.boldText, fontSize: 15, color: theme.accentText },
    options: { paddingHorizontal: 20, paddingTop: 20 },
    note: { ...Typography.regularText, paddingVertical: 4, fontSize: 13, lineHeight: 22, color: theme.textMid },
    footer: { paddingHorizontal: 20, paddingVertical: 14 },
  }) as const;
