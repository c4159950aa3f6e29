import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { ProgressBar } from '@/account/components/requirements/ProgressBar';
import { RequirementRow } from '@/account/components/requirements/RequirementRow';
import { SignupSuccessModal } from '@/account/components/requirements/SignupSuccessModal';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore, useStoredRecord, useStoredValue } from '@/core/keyValueStore';
import type { RouteName } from '@/core/routes';
import { useRefetchAPI, useScreenReturn } from '@/core/screenFocus';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { toBoolean } from '@/core/values/typeTests';
import { GET_STORE_OTHER_INFO, IS_LEDRA_PROFILE_COMPLETE } from '@/profile/requests/storeProfileDocuments';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { ledraUpgradeOptions } from '@/profile/rules/profileUpgradeConstants';
import {
  type KnownRequirement,
  leaveButton,
  signupUpgradeProfileOptions,
  withStatuses,
} from '@/profile/rules/requirements';
import { useLoaded } from '@/services/requests/useLoaded';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const ofCredit = { query: IS_LEDRA_PROFILE_COMPLETE, location: 'IS_LEDRA_PROFILE_COMPLETE' };
const ofStore = { query: GET_STORE_OTHER_INFO, location: 'GET_STORE_OTHER_INFO' };
const messageShownFor = 3000;
const { IS_NEW_SELF_SIGNUP } = envConfig;

/** Lists the requirements for store credit, or the details that a new store can still add. */
const UpgradeProfileScreen = ({ route, navigation }: ScreenProps<'UpgradeProfileScreen'>) => {
  const { message = '' } = route.params;
  const isLedraFlow = route.name === 'LedraUpgradeProfile' || route.params.isLedraFlow === true;
  const styles = useStyles();
  const theme = useTheme();
  const current_screen_name = isLedraFlow ? screenNames.LedraRequirementsScreen : screenNames.UpgradeAccount;
  const requirements = isLedraFlow ? ledraUpgradeOptions : signupUpgradeProfileOptions;
  const [isWelcomed, setWelcomed] = useState(() => !isLedraFlow && toBoolean(keyValueStore.get(IS_NEW_SELF_SIGNUP)));
  // Remember that the welcome was shown, so that it never appears again.
  useEffect(() => {
    if (isWelcomed) keyValueStore.set(IS_NEW_SELF_SIGNUP, 'FALSE');
  }, []);
  const [isMessageShown, setMessageShown] = useState(false);
  useEffect(() => setMessageShown(message !== ''), [message]);

  const answer = useLoaded<{ response?: Readonly<Record<string, unknown>> | null }>(isLedraFlow ? ofCredit : ofStore);
  useScreenReturn(answer.reload);
  useRefetchAPI({ refetchCallback: answer.reload });
  const { retailer_type: retailerType } = useStoredRecord<StoreProfile>(storageKeys.STORE_PROFILE);
  const gstin = String(useStoredValue(storageKeys.GSTIN));
  const known = withStatuses(requirements, { statuses: answer.data?.response ?? {}, retailerType, gstin });

  const open = ({ path, isWebView, variables, buttonKey }: KnownRequirement) => {
    click_button({ parameters: { button_name: buttonKey, current_screen_name } });
    if (isWebView) {
      return navigation.navigate('OpenHyperLinkInApp', {
        urlToNavigate: path.replace('{{token}}', encodeURIComponent(getAccessToken())),
        showHeader: true,
        showCloseIconOnRight: true,
        allowsInlineMediaPlayback: true,
        takesPhotos: true,
      });
    }
    navigation.navigate(path as RouteName, { ...variables, source: 'Upgrade', ...(isLedraFlow && { isLedraFlow }) });
  };

  const goHome = () => navigation.navigate('App');
  const leave = leaveButton(answer.data ? known : requirements);
  const goOn = () => {
    click_button({ parameters: { button_name: leave.buttonName, current_screen_name } });
    goHome();
  };
  const arrowColor = leave.look === 'filled' ? theme.colorBGTextHigh : theme.primaryBase;

  return (
    <SimpleTemplate
      screenName={current_screen_name}
      otherViewScreenParams={{ screen_name: screenHistory().currentScreen }}
      showHeader={isLedraFlow}
      showCartButton={false}
      onPressBack={goHome}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Text style={styles.title} accessibilityRole="header">
            {isLedraFlow ? texts.APPLY_FOR_LEDRA : texts.UPGRADE_YOUR_ACCOUNT}
          </Text>
          <Text style={styles.subtitle}>
            {isLedraFlow ? texts.APPLY_FOR_LEDRA_SUBHEADER : texts.UPGRADE_ACCOUNT_SUBHEADER}
          </Text>
        </View>
        <LoadedView loaded={answer} failedText={texts.NOT_LOADED} style={styles.rows}>
          {() => (
            <View style={styles.rows}>
              <ProgressBar steps={known} />
              {known.map((requirement) => (
                <RequirementRow key={requirement.path} requirement={requirement} onPress={() => open(requirement)} />
              ))}
            </View>
          )}
        </LoadedView>
      </ScrollView>
      <ZTFlashMessage
        title={message}
        show={isMessageShown}
        onClose={() => setMessageShown(false)}
        autoClose
        delay={messageShownFor}
      />
      {isLedraFlow ? null : (
        <ScreenFoot>
          <LargeButton
            label={leave.label}
            isPlain={leave.look !== 'filled'}
            onPress={goOn}
            buttonStyles={leave.look === 'outlined' && styles.outlined}
            rightIconComponent={
              leave.look !== 'outlined' && <FAIcon icon={iconNames.ARROW_RIGHT} size={18} color={arrowColor} />
            }
            buttonTestID="requirements-leave-btn"
          />
        </ScreenFoot>
      )}
      <SignupSuccessModal showModal={isWelcomed} setShowModal={setWelcomed} screenName={current_screen_name} />
    </SimpleTemplate>
  );
};

export default UpgradeProfileScreen;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundColor },
  content: { paddingBottom: 24 },
  heading: { padding: 14, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  rows: { gap: 8, padding: 14 },
  outlined: { borderWidth: 1, borderColor: theme.primaryBase },
}));
