import type { RefObject } from 'react';
import { appStrings } from '@/core/appStrings';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ConfirmSheetContent } from '@/ui/overlays/ConfirmSheetContent';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { offerTexts as texts } from '@/vouchers/offerTexts';

interface RedeemptionLimitBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  handleBottomSheetClose?: () => void;
  handleContinue?: () => void;
}

const height = 200;

/** Tells the owner that the chosen coupon can't be used. Only the buttons close the sheet. */
export const RedeemptionLimitBottomSheet = ({
  sheetRef,
  handleBottomSheetClose,
  handleContinue,
}: RedeemptionLimitBottomSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet
      isBare
      ref={sheetRef}
      maxHeight={height}
      onBackgroundClose={null}
      onRequestClose={handleBottomSheetClose}
    >
      <ConfirmSheetContent
        showXMark
        onXMarkPress={handleBottomSheetClose}
        headerText={texts.THE_PROMO_IS_NOT_AVAILABLE}
        headerStyle={styles.title}
        primaryButtonText={appStrings.CONTINUE}
        onPrimaryButtonPress={handleContinue}
        buttonsContainerStyle={styles.buttons}
        maxSnap={height}
        confirmSheetId="redemption-limit"
      />
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  buttons: { paddingHorizontal: 20 },
}));
