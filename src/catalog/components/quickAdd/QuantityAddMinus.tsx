import { useEffect, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import { MinusOrAddQuantity } from '@/catalog/components/pieces/MinusOrAddQuantity';
import { loadProducts } from '@/catalog/requests/loadProducts';
import type { ProductRecord } from '@/contract/records/product';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { sortRecommendedProducts } from '@/goods/rules/products/orders';
import { texts } from '@/goods/texts';
import { useLoad } from '@/services/requests/useLoad';
import { useBlurTextInputOnCloseKeyboard } from '@/ui/hooks/useBlurTextInputOnCloseKeyboard';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { ItemOutOfStockModal } from '@/ui/modals/ItemOutOfStockModal';
import { Toast } from '@/ui/overlays/Toast';
import { Typography } from '@/ui/styles/typography';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { RecommendedOOSModal } from './RecommendedOOSModal';

interface QuantityAddMinusProps {
  onMinusQuantity?: () => void;
  onAddQuantity?: () => void;
  /** Runs with the quantity that the owner has typed. */
  changeQuantity?: (quantity: number) => void;
  quantity?: number;
  /** The lowest quantity that can be chosen. */
  limit?: number;
  /** The highest quantity that can be chosen or typed. */
  maxLimit?: number;
  /** True if the product is out of stock. */
  isDisable?: boolean;
  productInfo?: ProductRecord;
  minusButtonId?: string;
  plusButtonId?: string;
  onBlur?: (text: string) => void;
}

/** Products that the owner can order instead of one that is out of stock. The best comes first. */
const useSubstitutes = (product: ProductRecord | undefined, isOutOfStock: boolean) => {
  const wanted = (isOutOfStock && product?.substitutes) || [];
  const { data, status } = useLoad(
    () => loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted }),
    wanted.length > 0 && wanted.join(),
  );
  return { found: sortRecommendedProducts(data?.items ?? [], wanted), status: wanted.length ? status : 'loaded' };
};

/** Changes the quantity of one product, with two buttons or by typing. */
export const QuantityAddMinus = ({
  onMinusQuantity,
  onAddQuantity,
  changeQuantity,
  quantity = 0,
  limit = 0,
  maxLimit = Number.POSITIVE_INFINITY,
  isDisable = false,
  productInfo,
  minusButtonId,
  plusButtonId,
  onBlur,
}: QuantityAddMinusProps) => {
  const styles = useStyles();
  const field = useRef<TextInput>(null);
  /** The typed text. It is shown until the quantity changes. */
  const [typed, setTyped] = useState<{ text: string; before: number }>();
  if (typed && typed.before !== quantity) setTyped(undefined);
  const text = typed?.text ?? String(quantity);
  const [isNoticeShown, setIsNoticeShown] = useState(false);
  const substitutes = useSubstitutes(productInfo, isDisable);
  const hasNone = substitutes.status === 'failed';
  useEffect(() => {
    if (hasNone) setIsNoticeShown(true);
  }, [hasNone]);
  useBlurTextInputOnCloseKeyboard({ ref: field });
  useEffect(() => {
    if (maxLimit <= quantity) Toast({ message: `${texts.SORRY_MAXIMUM_QUANTITY_FOR_ITEM} ${maxLimit}` });
  }, [quantity, maxLimit]);

  const unlessOutOfStock = (act?: () => void) => () => (isDisable ? setIsNoticeShown(true) : act?.());
  const accept = (entry: number) => {
    const accepted = Math.min(entry, maxLimit);
    changeQuantity?.(accepted);
    return String(accepted);
  };
  const show = (shown: string) => setTyped({ text: shown, before: quantity });
  const type = (entry: string) =>
    unlessOutOfStock(() => {
      if (entry === '') show('');
      else if (/^\d+$/.test(entry)) show(accept(Number(entry)));
    })();
  const notice = () => {
    const outOfStock = { productId: productInfo?.id, onCloseModal: () => setIsNoticeShown(false) };
    if (substitutes.status === 'loading') {
      return <ZTLoader showModal onCloseModal={outOfStock.onCloseModal} containerStyles={styles.loader} />;
    }
    if (!substitutes.found.length) return <ItemOutOfStockModal visible {...outOfStock} />;
    return <RecommendedOOSModal isVisible recommendedItems={substitutes.found} {...outOfStock} />;
  };
  return (
    <View style={styles.row}>
      <MinusOrAddQuantity
        isDecrement
        quantity={quantity}
        limit={limit}
        onPress={unlessOutOfStock(onMinusQuantity)}
        testId={minusButtonId}
      />
      <TextInput
        ref={field}
        value={text}
        onChangeText={type}
        onBlur={() => {
          accept(Number(text));
          // If the field is empty or contains 0, it shows the chosen quantity again.
          if (!Number(text)) setTyped(undefined);
          onBlur?.(text);
        }}
        keyboardType="numeric"
        returnKeyType="done"
        selectTextOnFocus
        maxFontSizeMultiplier={1.3}
        accessibilityLabel={uiTexts.QUANTITY}
        style={styles.field}
      />
      <MinusOrAddQuantity
        quantity={quantity}
        limit={maxLimit}
        onPress={unlessOutOfStock(onAddQuantity)}
        testId={plusButtonId}
      />
      {isNoticeShown && notice()}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  loader: { opacity: 0.8 },
  field: {
    ...Typography.boldText,
    width: 56,
    height: 44,
    paddingVertical: 0,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderPrimary,
    fontSize: 16,
    textAlign: 'center',
    color: theme.textHigh,
    backgroundColor: theme.surface,
  },
}));
