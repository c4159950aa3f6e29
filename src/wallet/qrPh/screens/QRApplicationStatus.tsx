import { useEffect, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { QRApplicationStates } from '@/contract/qrPh';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { CTAButtons } from '@/wallet/qrPh/components/CTAButtons';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { StepsContainer } from '@/wallet/qrPh/components/StepsContainer';
import { renderStatusScreenTexts } from '@/wallet/qrPh/rules/codeStates';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { useQrPhStatus } from '@/wallet/requests/useQrPhStatus';
import { isInProcessing } from '@/wallet/rules/qrPhStatus';

const screenName = screenNames.AcceptQRPayments.QRApplicationStatus;
const { NEW, ACTIVATED, VALIDATION_FAILED } = QRApplicationStates;
const { BASE, REFERENCE_NO } = qrPhTestIds.applicationStatus;

/**
 * Shows the status of the printed QR code. The owner can confirm the delivery here, or report that the store's name on
 * the code is wrong.
 */
const QRApplicationStatus = ({ route: { params }, navigation }: ScreenProps<'QRApplicationStatus'>) => {
  const styles = useStyles();
  const { status = NEW, refNo } = params;
  const [startTime] = useState(() => params.startTime ?? getCurrentTime());
  const { loading, updateQRPhStatus } = useQrPhStatus();
  const { image = '', title, content, isAsked } = renderStatusScreenTexts(status);

  useEffect(() => {
    const { currentScreen, previousScreen, mainScreen } = screenHistory();
    callTTIEvent({
      startTime,
      mainScreen,
      status,
      current_screen_name: currentScreen,
      previousScreenName: previousScreen,
      componentName: ttiComponentNames.SCAN_QR_CODE.QRPHApplicationStatus,
    });
  }, []);

  const tellInFront = useTellInFront();
  const confirm = async () => {
    if (await updateQRPhStatus(ACTIVATED)) tellInFront(() => navigation.replace('QRDashboard'));
  };
  const reject = async () => {
    if (await updateQRPhStatus(VALIDATION_FAILED)) navigation.setParams({ status: VALIDATION_FAILED });
  };
  return (
    <QrPhFrame screenName={screenName} iconName={iconNames.CLOSE} testID={BASE}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading picture={<ZTIcons icon={image} />} title={title} text={content} />
        {refNo ? (
          <Text
            style={styles.reference}
            {...getID(BASE + REFERENCE_NO)}
          >{`${appStrings.REFERENCE_NUMBER} ${refNo}`}</Text>
        ) : null}
        {isAsked && (
          <View style={styles.steps}>
            <StepsContainer
              stepsTitle={texts.QR_STATUS_TITLE}
              steps={[{ id: 1, content: texts.QR_STATUS_STEP1_CONTENT, image: illustrationNames.PHOTO_QR }]}
              displayStepCount={false}
              contentStyle={styles.centred}
            />
          </View>
        )}
      </ScrollView>
      {isAsked && (
        <CTAButtons
          primaryButtonText={texts.CONFIRM_DELIVERY}
          onPrimaryButtonPress={confirm}
          secondaryButtonText={texts.WRONG_NAME_IN_QR}
          onSecondaryButtonPress={reject}
          testID={BASE}
        />
      )}
      {isInProcessing(status) && (
        <CTAButtons
          primaryButtonText={texts.NEW_PROCESSING_BACK_TO_QR}
          onPrimaryButtonPress={navigation.goBack}
          testID={BASE}
        />
      )}
      <LoadingModal show={loading.status} message={loading.message} testID={BASE} />
    </QrPhFrame>
  );
};

export default QRApplicationStatus;

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 16 },
  reference: {
    ...Typography.regularText,
    marginTop: 8,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.textLow,
  },
  steps: { marginTop: 24 },
  centred: { textAlign: 'center' },
}));
