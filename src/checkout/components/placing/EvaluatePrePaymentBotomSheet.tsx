import { type Ref, useState } from 'react';
import { Text, View } from 'react-native';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { PRE_ORDER_PAYMENT_MODAL } from '@/checkout/rules/payment/orderPaymentConstants';
import { testIds } from '@/checkout/testIds';
import { getFormattedPesos } from '@/core/values/money';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PrePaymentProps {
  ref?: Ref<BottomSheet>;
  /** The order's total without the promotions that have ended. */
  total: number;
  onPressEditCart: () => void;
  onPressProceedCheckout: () => void;
}

const { ORDER_WITHOUT_PROMOS, EDIT_CART } = testIds.ORDER_PAYMENT_SCREEN;

/** Tells the owner that some promotions have ended, and asks whether to order without them. */
export const EvaluatePrePaymentBotomSheet = ({
  ref,
  total,
  onPressEditCart,
  onPressProceedCheckout,
}: PrePaymentProps) => {
  const styles = useStyles();
  const [height, setHeight] = useState(() => scaledWithText(250));
  return (
    <ZTBottomSheet
      isBare
      ref={ref}
      maxHeight={height}
      keepsHeight
      closeButtonID="pre-eval-close-bottomsheet-btn"
      onBackgroundClose={null}
      onRequestClose={onPressEditCart}
    >
      <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(Math.ceil(nativeEvent.layout.height))}>
        <Text style={styles.title}>{PRE_ORDER_PAYMENT_MODAL.TITLE}</Text>
        <Text style={styles.words}>{texts.NEW_TOTAL(getFormattedPesos(total))}</Text>
        <LargeButton
          label={PRE_ORDER_PAYMENT_MODAL.PROCEED_CHECKOUT}
          onPress={onPressProceedCheckout}
          buttonTestID={ORDER_WITHOUT_PROMOS}
        />
        <LargeButton
          isPlain
          label={PRE_ORDER_PAYMENT_MODAL.EDIT_CART}
          onPress={onPressEditCart}
          buttonTestID={EDIT_CART}
        />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { gap: 8, paddingTop: 24, paddingBottom: 12, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  words: { ...Typography.regularText, ...TextSize.text, marginBottom: 12, color: theme.textMid },
}));
