import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text, useWindowDimensions } from 'react-native';
import { RecommendedProduct } from '@/catalog/components/recommended/RecommendedProduct';
import type { Selection } from '@/catalog/rules/chosenQuantity';
import type { RecommendationBlock } from '@/catalog/rules/recommendations/blocks';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import { toNumber } from '@/core/values/numbers';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { addBeforeCheckout, tellContinue } from './addBeforeCheckout';
import { WaysToPay } from './WaysToPay';

interface PreCheckoutBottomSheetProps {
  recommendation: RecommendationBlock;
  merchant: MerchantRecord;
  screenName: string;
  /** Runs when the sheet has closed. */
  onPressClose: () => void;
  /** Opens the cart. */
  onPressCTA: () => void;
}

/**
 * A sheet that opens before the cart. It shows how the owner can pay, and products that help to reach the cart bonus.
 */
export const PreCheckoutBottomSheet = ({
  recommendation,
  merchant,
  screenName,
  onPressClose,
  onPressCTA,
}: PreCheckoutBottomSheetProps) => {
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const { height } = useWindowDimensions();
  const [selection, setSelection] = useState<Selection>({});
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => showBottomSheetByRef(sheet), []);

  const goOn = () => {
    closeBottomSheetByRef(sheet);
    onPressCTA();
  };
  const onPressContinue = async () => {
    if (isLoading) return;
    tellContinue(screenName);
    const chosen = Object.values(selection);
    if (!chosen.length) return goOn();
    setIsLoading(true);
    await addBeforeCheckout({ chosen, recommended: recommendation.products, screenName, onAdded: goOn });
    setIsLoading(false);
  };
  return (
    <ZTBottomSheet ref={sheet} maxHeight={height * 0.85} onVisibilityUpdateCallback={onPressClose}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <WaysToPay merchant={merchant} />
        <Text style={styles.title}>{recommendation.name}</Text>
        {recommendation.products.map((product, index) => (
          <RecommendedProduct
            key={product.id}
            product={product}
            index={index}
            screenName={screenName}
            quantity={toNumber(selection[product.id]?.quantity)}
            setSelectedProducts={setSelection}
          />
        ))}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={appStrings.CONTINUE}
          isLoading={isLoading}
          onPress={onPressContinue}
          buttonTestID="pre-checkout-continue"
        />
      </ScreenFoot>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { gap: 8, padding: 14 },
  title: { ...Typography.boldText, ...TextSize.lead, marginTop: 8, color: theme.textHigh },
}));
