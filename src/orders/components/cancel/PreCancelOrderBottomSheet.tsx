import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { CANCEL_ORDER_DETAILS_CONFIGS } from '@/checkout/rules/payment/orderPaymentConstants';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { TITLE, DESCRIPTION, CTAS } = CANCEL_ORDER_DETAILS_CONFIGS.PAID_BY_CREDIT_CARD.BOTTOM_SHEET;

interface PreCancelOrderBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  onPressProceed: () => void;
}

/** Explains what happens if the owner cancels an order that was paid by card. */
export const PreCancelOrderBottomSheet = ({ sheetRef, onPressProceed }: PreCancelOrderBottomSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet isBare ref={sheetRef} maxHeight={370}>
      <View style={styles.content}>
        <ZTIcons icon={illustrationNames.INFO} width={126} height={80} />
        <Text style={styles.title}>{TITLE}</Text>
        <Text style={styles.text}>{DESCRIPTION}</Text>
      </View>
      <ScreenFoot>
        <LargeButton label={CTAS.PRIMARY_CTA.label} onPress={onPressProceed} buttonTestID="pre-cancel-proceed-btn" />
        <LargeButton isPlain label={CTAS.SECONDARY_CTA.label} onPress={() => closeBottomSheetByRef(sheetRef, 1500)} />
      </ScreenFoot>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
