import { useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRApplicationStates } from '@/contract/qrPh';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { recordFault } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { CodeCard } from '@/wallet/qrPh/components/CodeCard';
import { NeedHelpSheet } from '@/wallet/qrPh/components/NeedHelpSheet';
import { openQrPayments } from '@/wallet/qrPh/components/openQrPayments';
import { PictureButton } from '@/wallet/qrPh/components/PictureButton';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { useSavedCode } from '@/wallet/qrPh/components/useSavedCode';
import { getStandeeStatusText, getStandeeStep } from '@/wallet/qrPh/rules/codeStates';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { getQrImages, getQrStatus } from '@/wallet/requests/qrPh';
import { sectionTexts } from '@/wallet/sectionTexts';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';

const screenName = screenNames.AcceptQRPayments.QRPHCodeActivity;
const ids = qrPhTestIds.qrCodeScreen;
const idOf = (name: string) => ids.BASE + name;

const report = (button_name: string) => click_button({ parameters: { button_name, current_screen_name: screenName } });

/** Loads the pictures of the QR code. It also loads the status of the printed code, unless this is already known. */
const loadCode = async (isStatusKnown: boolean) => {
  const status = isStatusKnown ? Promise.resolve() : getQrStatus();
  const [hasCode] = await Promise.all([getQrImages(), status.catch(recordFault)]);
  // If there is no QR code yet, the screen needs the status. So if the status couldn't be loaded, throw its error here.
  if (!hasCode) await status;
  return hasCode;
};

/** The code that customers scan to pay the store. */
const QRPHCodeActivity = ({ route: { params }, navigation }: ScreenProps<'QRPHCodeActivity'>) => {
  const styles = useStyles();
  const loaded = useLoad(() => loadCode(Boolean(params.status)));
  const { qrCodeLink, qrStandeeLink, qrStatus, storeDisplayName } = useSelector(qrphDataSlice.selectors.all);
  const { save, share, pending, notices } = useSavedCode(qrStandeeLink || qrCodeLink, screenName);
  const help = useRef<BottomSheet>(null);

  const isPending = loaded.status === 'loaded' && qrStatus === QRApplicationStates.PENDING;
  const tellInFront = useTellInFront();
  useEffect(() => {
    if (isPending) tellInFront(() => navigation.replace('QRPHPendingQr'));
  }, [isPending, navigation]);

  const press = (label: string, act: () => void) => () => {
    report(label);
    act();
  };
  const learnMore = press(appStrings.LEARN_MORE, () =>
    navigation.navigate('QRPaymentsOnboarding', { showCtaButton: false, shouldFetchStatus: false }),
  );
  const askForHelp = press(texts.REPORT_AN_ISSUE, () => {
    view_popup({ parameters: { popup_name: popUpNames.QRPHNeedHelp, current_screen_name: screenName } });
    showBottomSheetByRef(help);
  });

  const step = getStandeeStep(qrStatus);
  const followStandee = press(step === 'activate' ? texts.ACTIVATE : texts.VIEW_STATUS, () =>
    step === 'activate'
      ? navigation.navigate('ActivateQRCode')
      : navigation.navigate('QRApplicationStatus', { status: qrStatus, refNo: params.refNo }),
  );

  const code = () => (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <CodeCard link={qrCodeLink} storeName={storeDisplayName} />
        <View style={styles.buttons}>
          <PictureButton
            icon="download"
            label={appStrings.SAVE}
            onPress={() => save() && report(appStrings.SAVE)}
            isLoading={pending === 'save'}
            isDisabled={pending !== ''}
            testID={idOf(ids.DOWNLOAD_BUTTTON)}
          />
          <PictureButton
            icon={iconNames.SHARE}
            label={texts.SHARE}
            onPress={press(texts.SHARE, share)}
            isLoading={pending === 'share'}
            isDisabled={pending !== ''}
            testID={idOf(ids.SHARE_BUTTON)}
          />
        </View>
        <View style={styles.standee}>
          {qrStandeeLink ? (
            <ZTImage
              source={{ uri: qrStandeeLink }}
              resizeMode="contain"
              customStyles={styles.picture}
              testID={idOf(ids.STANDEE_IMAGE)}
            />
          ) : (
            <ZTIcons icon={illustrationNames.PHOTO_QR} width={88} height={56} />
          )}
          <View style={styles.words}>
            <Text style={styles.status} {...getID(idOf(ids.STANDEE_STATUS_TEXT))}>
              {getStandeeStatusText(qrStatus)}
            </Text>
            {step && (
              <TouchableOpacity
                style={styles.link}
                onPress={followStandee}
                hitSlop={10}
                accessibilityRole="button"
                {...getID(idOf(ids.VIEW_STATUS_BUTTON))}
              >
                <Text style={styles.linkLabel}>{step === 'activate' ? texts.ACTIVATE : texts.VIEW_STATUS}</Text>
                <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={styles.linkLabel.color} />
              </TouchableOpacity>
            )}
          </View>
        </View>
      </ScrollView>
      {notices}
      <ScreenFoot>
        <LargeButton
          label={texts.SEE_WHO_HAS_PAID}
          onPress={press(texts.SEE_WHO_HAS_PAID, () => openQrPayments(screenName))}
          buttonTestID={idOf(ids.TOKARA_HISTORY_BUTTON)}
        />
        <View style={styles.buttons}>
          <LargeButton
            isPlain
            label={appStrings.LEARN_MORE}
            onPress={learnMore}
            buttonStyles={styles.half}
            textStyles={styles.small}
            buttonTestID={idOf(ids.LEARN_MORE_BUTTON)}
          />
          <LargeButton
            isPlain
            label={texts.REPORT_AN_ISSUE}
            onPress={askForHelp}
            buttonStyles={styles.half}
            textStyles={styles.small}
            buttonTestID={idOf(ids.REPORT_ISSUE_BUTTON)}
          />
        </View>
      </ScreenFoot>
    </>
  );
  const noCode = () => (
    <>
      <View style={styles.empty}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />}
          title={texts.NO_CODE_YET}
          text={texts.NO_CODE_YET_TEXT}
        />
      </View>
      <ScreenFoot>
        <LargeButton
          label={texts.GET_FREE_CODE}
          onPress={() => navigation.replace('QRPaymentsOnboarding', { shouldFetchStatus: false })}
          buttonTestID="qrph-no-code-btn"
        />
      </ScreenFoot>
    </>
  );
  return (
    <QrPhFrame screenName={screenName} headerTitle={sectionTexts.MY_QRPH} testID={ids.BASE} hasHelp={false}>
      <LoadedView
        loaded={isPending ? { status: 'loading', reload: loaded.reload } : loaded}
        failedText={texts.CODE_NOT_LOADED}
        skeleton={<RowsLoader count={1} height={328} />}
        style={styles.content}
      >
        {(hasCode) => (hasCode ? code() : noCode())}
      </LoadedView>
      <NeedHelpSheet sheetRef={help} screenName={screenName} />
    </QrPhFrame>
  );
};

export default QRPHCodeActivity;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 8, paddingTop: 4, paddingHorizontal: 14, paddingBottom: 12 },
  buttons: { flexDirection: 'row', gap: 8 },
  standee: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 8 },
  picture: { width: 88, height: 112 },
  words: { flex: 1 },
  status: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  link: { ...Containers.rowStartCenter, gap: 6, minHeight: 24 },
  linkLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
  half: { flex: 1, height: 44 },
  small: { ...TextSize.row },
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
}));
