import { useState } from 'react';
import { Text, View } from 'react-native';
import type { SpcProduct, StoreSku } from '@/contract/records/priceChallenge';
import { appStrings } from '@/core/appStrings';
import { usePending } from '@/core/usePending';
import { getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { withWholeSizes } from '@/core/values/textHelpers';
import { toAmountEntry } from '@/core/values/typedAmount';
import { updatePriceForSpcProduct } from '@/rewards/challenge/requests/prices';
import { toPrice } from '@/rewards/challenge/rules/price';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import type { skuType } from '@/rewards/requests/getStoreSkus';
import { tellFailure } from '@/services/requests/tellFailure';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { useSheetState } from '@/ui/overlays/sheetState';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ValuroAddPriceProps {
  product: StoreSku | SpcProduct;
  /** The challenge that the price belongs to, if there is one. */
  type?: (typeof skuType)[keyof typeof skuType];
  /** Runs when the price is saved. `product` then has the prices in other stores. */
  onProductUpdated: (product: SpcProduct) => void;
  isBottomSheet?: boolean;
  testIdPrefix?: string;
}

/** Asks the owner for the store's price of a product. */
export const ValuroAddPrice = ({
  product,
  type,
  onProductUpdated,
  isBottomSheet = false,
  testIdPrefix = ids.VALURO_PREFIX,
}: ValuroAddPriceProps) => {
  const styles = useStyles();
  const [text, setText] = useSheetState(`price of ${product.id}`, () =>
    'store_price' in product && toNumber(product.store_price) ? getRoundedPrice(product.store_price) : '',
  );
  const [isWrong, setWrong] = useState(false);
  const { pending, waitFor } = usePending();
  const save = () => {
    const price = toPrice(text);
    setWrong(!price);
    if (!price) return;
    waitFor('price', () => updatePriceForSpcProduct(product, { price, type }).then(onProductUpdated, tellFailure));
  };
  return (
    <View style={styles.form}>
      <View style={isBottomSheet ? styles.line : styles.product}>
        <ZTImage source={{ uri: product.image }} customStyles={isBottomSheet ? styles.smallPicture : styles.picture} />
        <Text style={[styles.name, isBottomSheet && styles.besidePicture]}>{withWholeSizes(product.name)}</Text>
      </View>
      <ZTTextInput
        label={texts.VL_ADD_PRICE_SUB_TITLE}
        value={text}
        onChangeText={(typed) => {
          setText(toAmountEntry(typed));
          setWrong(false);
        }}
        placeholder="00.00"
        keyboardType="decimal-pad"
        maxLength={9}
        leftComponent={() => <Text style={styles.peso}>{appStrings.PESOS}</Text>}
        error={isWrong ? texts.VL_ADD_PRICE_ERROR_MESSAGE : ''}
        onSubmitEditing={save}
        textInputID={testIdPrefix + ids.PRICE_FIELD}
      />
      <LargeButton
        label={isBottomSheet ? appStrings.SAVE : appStrings.SUBMIT}
        onPress={save}
        isLoading={pending !== ''}
        buttonTestID={testIdPrefix + ids.SUBMIT_BTN}
      />
      <Text style={styles.message}>{texts.VL_ADD_PRICE_MESSAGE}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  form: { gap: 4 },
  product: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  line: { ...Containers.rowStartCenter, gap: 12, paddingBottom: 12 },
  smallPicture: { width: 56, height: 56, borderRadius: 8 },
  besidePicture: { flex: 1, textAlign: 'left' },
  picture: { width: 112, height: 112, borderRadius: 8 },
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.textHigh },
  peso: { ...Typography.boldText, fontSize: 17, color: theme.lightBGHigh },
  message: { ...Typography.regularText, ...TextSize.row, paddingTop: 8, textAlign: 'center', color: theme.textMid },
}));
