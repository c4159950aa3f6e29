import { useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { getCurrentTime, useViewComponentTTI } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { InsuranceRegistration } from '@/contract/records/insurance';
import type { LoyaltyStatus } from '@/contract/records/loyalty';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore, useStoredRecord } from '@/core/keyValueStore';
import { useScreenReturn, useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { convertToLocalDate, toShortDate } from '@/core/values/dates';
import { InsuranceStep } from '@/eservices/insurance/components/InsuranceStep';
import { RequirementsSheet, requirementsPopup } from '@/eservices/insurance/components/RequirementsSheet';
import { getActiveInsurance } from '@/eservices/insurance/requests/registration';
import {
  insuranceStatusConstants,
  insuranceStatusOf,
  isRegistered,
  periodStage,
  toDetails,
} from '@/eservices/insurance/rules/insuranceStatus';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadedView } from '@/ui/loaders/LoadedView';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.MyInsurance;

/** The text that says when a store can register. */
const periodText = ({ registration_period: period }: InsuranceRegistration) => {
  const day = (time = '') => toShortDate(convertToLocalDate(time));
  switch (periodStage(period)) {
    case 'coming':
      return texts.REGISTRATION_OPENS(day(period?.start_at));
    case 'open':
      return texts.REGISTRATION_ENDS(day(period?.end_at));
    default:
      return texts.REGISTRATION_OVER;
  }
};

/** Shows the store's status in the free insurance for gold stores, and the next step. */
const MyInsurance = ({ navigation }: ScreenProps<'MyInsurance'>) => {
  const styles = useStyles();
  const requirements = useRef<BottomSheet>(null);
  const loyaltyStatus = useStoredRecord<LoyaltyStatus>(storageKeys.LOYALTY_STATUS);
  const registration = useLoad(getActiveInsurance);
  useScreenReturn(registration.reload);
  const { data } = registration;
  const held: InsuranceRegistration = data ?? {};
  const status = insuranceStatusOf(held, loyaltyStatus);
  const { name, topText, steps, bottomButtonText } = insuranceStatusConstants[status];

  useViewComponentTTI({
    predicate: data !== undefined,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MY_INSURANCE,
    shouldRemoveTTIKey: true,
    screenName: current_screen_name,
  });
  const tellInFront = useTellInFront();
  useEffect(() => {
    if (!data || isRegistered(data) || keyValueStore.get(storageKeys.LOYALTY_STATUS)) return;
    tellInFront(() => {
      Toast({ message: envConfig.DEFAULT_ERROR_MESSAGE });
      navigation.goBack();
    });
  }, [data]);

  const report = (button: string) => click_button({ parameters: { 'Button Name': button, current_screen_name } });
  const handleBottomButton = () => {
    report(status === 'COVERED' ? 'Manatiling Gold Rerezir' : bottomButtonText);
    if (status === 'ELIGIBLE') {
      view_popup({ parameters: { popup_name: requirementsPopup, current_screen_name } });
      return showBottomSheetByRef(requirements);
    }
    const ttiTimeStart = getCurrentTime();
    navigation.navigate('MyLoyaltyStatus', { loyaltyStatus, ttiTimeStart, previousScreen: current_screen_name });
  };
  const details = status === 'REGISTERED' ? toDetails(held) : undefined;
  const review = () => {
    report(texts.REVIEW_MY_INSURANCE_DETAILS);
    navigation.navigate('InsuranceStack', { screen: 'InsuranceReviewDetails', data: details });
  };
  const openPolicy = (urlToNavigate: string) => {
    report(texts.VIEW_POLICY);
    navigation.navigate('OpenHyperLinkInApp', { urlToNavigate, headerText: texts.MY_INSURANCE });
  };

  const isReviewAsked = Boolean(details && held.for_user_approval);
  const buttons = [
    <LargeButton
      key="next"
      label={bottomButtonText}
      onPress={handleBottomButton}
      isPlain={isReviewAsked}
      buttonTestID="my-insurance-btn"
    />,
    details && (
      <LargeButton
        key="review"
        label={texts.REVIEW_MY_INSURANCE_DETAILS}
        onPress={review}
        isPlain={!isReviewAsked}
        buttonTestID="my-insurance-review-btn"
      />
    ),
  ];
  return (
    <SimpleTemplate
      headerTitle={texts.MY_INSURANCE}
      showCartButton={false}
      screenName={current_screen_name}
      currentScreenCategory={data ? name : ''}
      testID="my-insurance"
    >
      <LoadedView loaded={registration} failedText={texts.INSURANCE_NOT_LOADED} style={styles.waiting}>
        {() => (
          <>
            <ScrollView style={styles.page} contentContainerStyle={styles.content}>
              <PageHeading
                picture={<ZTIcons icon={illustrationNames.SECURITY} />}
                title={topText}
                text={status === 'COVERED' ? texts.COVERED_TEXT : texts.GOLD_STORES_ARE_INSURED}
              />
              <View style={styles.steps}>
                {steps.map((step, index) => (
                  <InsuranceStep key={step.text} number={index + 1} {...step} />
                ))}
              </View>
              {held.policy_file && status === 'COVERED' ? (
                <TouchableOpacity
                  style={styles.policy}
                  onPress={() => openPolicy(held.policy_file!)}
                  accessibilityRole="link"
                  testID="my-insurance-policy"
                >
                  <FAIcon icon={iconNames.FILE_LINES} size={20} color={styles.link.color} />
                  <Text style={styles.link}>{texts.VIEW_POLICY}</Text>
                  <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.link.color} />
                </TouchableOpacity>
              ) : null}
              {isReviewAsked ? <Text style={styles.note}>{texts.PLEASE_REVIEW}</Text> : null}
              {isRegistered(held) ? null : <Text style={styles.note}>{periodText(held)}</Text>}
            </ScrollView>
            <ScreenFoot>{isReviewAsked ? buttons.reverse() : buttons}</ScreenFoot>
          </>
        )}
      </LoadedView>
      <RequirementsSheet sheetRef={requirements} screenName={current_screen_name} />
    </SimpleTemplate>
  );
};

export default MyInsurance;

const useStyles = createStyles((theme) => ({
  waiting: { padding: 14 },
  page: { flex: 1 },
  content: { gap: 16, paddingTop: 20, paddingBottom: 16, paddingHorizontal: 14 },
  steps: { gap: 8 },
  policy: { ...cardRow(theme), minHeight: 56 },
  link: { ...Typography.boldText, flex: 1, fontSize: 14, lineHeight: 20, color: theme.primaryBase },
  note: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
