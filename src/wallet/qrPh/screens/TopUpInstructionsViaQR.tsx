import { useState } from 'react';
import { useSelector } from 'react-redux';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useScreenReturn } from '@/core/screenFocus';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { AcceptQRModal } from '@/ui/modals/AcceptQRModal';
import { QrPhFrame } from '@/wallet/qrPh/components/QrPhFrame';
import { TopUpGuide } from '@/wallet/qrPh/components/TopUpGuide';
import { useSavedCode } from '@/wallet/qrPh/components/useSavedCode';
import { qrPhTexts as texts } from '@/wallet/qrPhTexts';
import { getQrImages } from '@/wallet/requests/qrPh';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';

const screenName = screenNames.TopUpInstructionsViaQR;

/** Explains how to top up with a picture of the store's QR code, and saves that picture. */
const TopUpInstructionsViaQR = ({ route: { params }, navigation }: ScreenProps<'TopUpInstructionsViaQR'>) => {
  const loaded = useLoad(getQrImages);
  // The owner may have got a code in the meantime.
  useScreenReturn(() => !loaded.data && loaded.reload());
  const qrCodeLink = useSelector(qrphDataSlice.selectors.qrCodeLink);
  const { save, pending, notices } = useSavedCode(qrCodeLink, screenName);
  const [isMissing, setMissing] = useState(false);
  const press = () => (loaded.data ? save() : setMissing(true));
  const hasNone = loaded.data === false && !loaded.hasFailed;
  return (
    <QrPhFrame
      screenName={screenName}
      headerTitle={texts.TOP_UP_VIA(params.selectedTopUp?.heading || texts.EWALLET_OR_BANK)}
      hasHelp={false}
    >
      <TopUpGuide note={texts.INSTANT_NO_ADDITIONAL_FEES} shownApps={6} />
      {notices}
      <ScreenFoot>
        <LargeButton
          label={texts.SAVE_MY_CODE}
          onPress={press}
          isLoading={pending !== '' || loaded.status === 'loading' || loaded.isReloading}
          buttonTestID="save-qr-btn"
        />
      </ScreenFoot>
      <AcceptQRModal
        show={isMissing}
        iconName={iconNames.CIRCLE_EXCLAMATION}
        title={hasNone ? texts.NO_CODE_YET : texts.CODE_NOT_LOADED}
        message={hasNone ? texts.NO_CODE_TO_SAVE : undefined}
        primaryButtonText={hasNone ? texts.GET_FREE_CODE : appStrings.TRY_AGAIN}
        handlePrimaryButton={() => {
          setMissing(false);
          if (hasNone) navigation.navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding' });
          else loaded.reload();
        }}
        secondaryButtonText={appStrings.CLOSE}
        handleSecondaryButton={() => setMissing(false)}
      />
    </QrPhFrame>
  );
};

export default TopUpInstructionsViaQR;
