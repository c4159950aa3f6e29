import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ScreenFoot } from '@/checkout/components/ScreenFoot';
import { iconNames } from '@/contract/iconNames';
import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/components/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { AcceptQRModal } from '@/ui/modals/AcceptQRModal';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { PayingApps } from '@/wallet/qrPh/components/PayingApps';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { StepsContainer } from '@/wallet/qrPh/components/StepsContainer';
import { useSavedCode } from '@/wallet/qrPh/components/useSavedCode';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { getQrImages } from '@/wallet/requests/qrPh';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';

const screenName = screenNames.TopUpInstructionsViaQR;
const steps = [texts.TOP_UP_1, texts.TOP_UP_2, texts.TOP_UP_3].map((content, index) => ({ id: index + 1, content }));

/** How a top-up goes by the picture of the store's code, which is saved here. */
const TopUpInstructionsViaQR = ({ route: { params }, navigation }: ScreenProps<'TopUpInstructionsViaQR'>) => {
  const styles = useStyles();
  const loaded = useLoad(getQrImages);
  const qrCodeLink = useSelector(qrphDataSlice.selectors.qrCodeLink);
  const { save, pending, notices } = useSavedCode(qrCodeLink, screenName);
  const [isMissing, setMissing] = useState(false);
  const press = () => (loaded.data ? save() : setMissing(true));
  const hasNone = loaded.data === false;
  return (
    <QrPhFrame
      screenName={screenName}
      headerTitle={texts.TOP_UP_VIA(params.selectedTopUp?.heading || texts.EWALLET_OR_BANK)}
      hasHelp={false}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading
          picture={<ZTIcons icon={illustrationNames.PHOTO_QR} />}
          title={texts.TOP_UP_TITLE}
          text={texts.NO_ADDITIONAL_FEES}
        />
        <View style={styles.steps}>
          <StepsContainer steps={steps} />
        </View>
        <Text style={styles.title}>{texts.WHO_CAN_PAY}</Text>
        <PayingApps shownAtFirst={6} />
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.SAVE_MY_CODE}
          onPress={press}
          isLoading={pending !== '' || loaded.status === 'loading' || loaded.isReloading}
          buttonTestID="save-qr-btn"
        />
      </ScreenFoot>
      {notices}
      <AcceptQRModal
        show={isMissing}
        iconName={iconNames.CIRCLE_EXCLAMATION}
        title={hasNone ? texts.NO_CODE_YET : texts.CODE_NOT_LOADED}
        message={hasNone ? texts.NO_CODE_TO_SAVE : undefined}
        primaryButtonText={hasNone ? texts.GET_FREE_CODE : texts.TRY_AGAIN}
        handlePrimaryButton={() => {
          setMissing(false);
          if (hasNone) navigation.navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding' });
          else loaded.reload();
        }}
        secondaryButtonText={texts.CLOSE}
        handleSecondaryButton={() => setMissing(false)}
      />
    </QrPhFrame>
  );
};

export default TopUpInstructionsViaQR;

const useStyles = createStyles((theme) => ({
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  steps: { marginTop: 20 },
  title: {
    ...Typography.boldText,
    marginTop: 20,
    marginBottom: 8,
    fontSize: 15,
    lineHeight: 24,
    color: theme.textHigh,
  },
}));
