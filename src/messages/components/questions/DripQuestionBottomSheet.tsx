import type { Ref } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { useRouteParams } from '@/core/useRouteParams';
import { toNumber } from '@/core/values/numbers';
import { handleLeanplumAddToCartEvent } from '@/goods/components/adding/addToCartEvent';
import { addToCartWithPopUp } from '@/goods/components/adding/addToCartWithPopUp';
import { upsertCartHandler } from '@/goods/components/adding/upsertCartHandler';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { canBeChosen } from '@/goods/rules/cart/lines/refreshedEntries';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { noteMorningAnswer } from '@/messages/state/morningQuestion';
import { texts } from '@/messages/texts';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { DripQuestions } from './DripQuestions';

interface DripQuestionBottomSheetProps {
  ref?: Ref<BottomSheet>;
  /** The products that go into the cart after the answer. Their `quantity` is the number that the owner has chosen. */
  selectedProducts?: readonly ProductRecord[];
  /** Runs when the products are in the cart. */
  onAdded?: () => void;
  /** Despite its name, this runs after the owner has closed the sheet by a press outside it. */
  onOpen?: () => void;
  /** Runs each time the sheet has closed. */
  onClosed?: () => void;
}

/** Asks a question once a day, before products of the morning deals go into the cart. */
export const DripQuestionBottomSheet = ({
  ref,
  selectedProducts = [],
  onAdded,
  onOpen,
  onClosed,
}: DripQuestionBottomSheetProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const sheet = useOwnRef(ref);
  const { screenName = '' } = useRouteParams<{ screenName?: string }>();

  const add = () => {
    // Leave out products that have sold out. They would stop the others from going into the cart.
    const products = selectedProducts.filter((product) => toNumber(product.quantity) > 0 && canBeChosen(product));
    for (const prod of products) handleLeanplumAddToCartEvent({ prod, currentScreen: screenName, is7amDeals: 1 });
    const data = processAddToCartData({ products, objProductList: read(myCartSlice.selectors.objProductList) });
    upsertCartHandler({
      data,
      hasToast: true,
      successAddToCartCallback: () => {
        addToCartWithPopUp(data);
        onAdded?.();
        closeBottomSheetByRef(sheet);
      },
    });
  };
  const goOn = () => {
    noteMorningAnswer();
    add();
    click_button({
      parameters: {
        button_name: ButtonNames.SEVEN_AM_DEALS.SEVEN_AM_DRIP_QUESTION_ANSWER,
        is_7am_deals: 1,
        current_screen_name: screenName,
      },
    });
  };
  return (
    <ZTBottomSheet
      isBare
      ref={sheet}
      maxHeight={270}
      sheetBackgroundColor={theme.accentBase}
      onBackgroundClose={() => {
        closeBottomSheetByRef(sheet);
        onOpen?.();
      }}
      onVisibilityUpdateCallback={onClosed}
      testID="morning-question"
    >
      <View style={styles.content}>
        <Text style={styles.title}>{texts.DRIP_QTITLE}</Text>
        <DripQuestions isFromSevenAmDeals onSuccess={goOn} />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { gap: 16, padding: 20 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 24, textAlign: 'center', color: theme.colorBGTextHigh },
}));
