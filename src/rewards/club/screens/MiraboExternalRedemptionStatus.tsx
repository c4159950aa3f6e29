import { ResultFrame } from '@/checkout/components/ResultFrame';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useGoBack } from '@/core/useGoBack';
import { texts } from '@/rewards/club/texts';
import { getStoreStatus } from '@/rewards/requests/getStoreStatus';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const MIRABO_REDEMPTION_STATUS = {
  SUCCESS: {
    heading: texts.SUCCESS_GIVE_PROMO_TO_SUKI,
    text: texts.VOUCHER_IS_READY,
    primaryButtonLabel: texts.MAG_SCAN_MULI,
    secondaryButtonLabel: appStrings.CLOSE,
    icon: illustrationNames.SUCCESS,
  },
  LIMIT_REACHED: {
    heading: texts.LIMIT_REACHED_HEADING,
    text: texts.LIMIT_REACHED_TEXT,
    primaryButtonLabel: texts.GO_TO_MIRABO_PROMOS,
    secondaryButtonLabel: appStrings.CLOSE,
    icon: illustrationNames.PROMO_LIMIT,
  },
  REFUSED: {
    heading: texts.MIRABO_PROMO_REDEMPTION_FAILED,
    text: texts.CODE_REFUSED,
    primaryButtonLabel: texts.MAG_SCAN_MULI,
    secondaryButtonLabel: appStrings.CLOSE,
    icon: illustrationNames.FAILED,
  },
  FAILED: {
    heading: texts.MIRABO_PROMO_REDEMPTION_FAILED,
    text: texts.PAUMANHIN_HINDI_MAPROCESO_ANG_REQUEST,
    primaryButtonLabel: appStrings.TRY_AGAIN,
    secondaryButtonLabel: appStrings.CANCEL,
    icon: illustrationNames.FAILED,
  },
};

/** The result of redeeming a customer's promo code. */
const MiraboExternalRedemptionStatus = ({
  route: { params },
  navigation,
}: ScreenProps<'MiraboExternalRedemptionStatus'>) => {
  const { status, voucher, reason = '' } = params;
  const { heading, text, primaryButtonLabel, secondaryButtonLabel, icon } = MIRABO_REDEMPTION_STATUS[status];
  const isSentence = status === 'REFUSED' && reason.includes(' ');
  const close = useGoBack();
  const scan = () => navigation.replace('ScanQRCode');
  const goOn = {
    SUCCESS: scan,
    REFUSED: scan,
    LIMIT_REACHED: getStoreStatus,
    FAILED: () => navigation.replace('MiraboConfirmRedemption', { voucher, isRepeated: true }),
  };
  return (
    <ResultFrame
      screenName={screenNames.MiraboExternalRedemptionStatus}
      category={status}
      onPressBack={close}
      backIcon={{ iconName: iconNames.XMARK }}
      image={icon}
      title={heading}
      description={isSentence ? `${reason}\n${text}` : text}
      testID="mirabo-redemption-status"
      foot={
        <>
          <LargeButton
            label={primaryButtonLabel}
            onPress={goOn[status]}
            buttonTestID="mirabo-redemption-status-primary-btn"
          />
          <LargeButton
            isPlain
            label={secondaryButtonLabel}
            onPress={close}
            buttonTestID="mirabo-redemption-status-secondary-btn"
          />
        </>
      }
    />
  );
};

export default MiraboExternalRedemptionStatus;
