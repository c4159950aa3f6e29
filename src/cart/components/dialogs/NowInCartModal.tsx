import { useState } from 'react';
import { Text, View } from 'react-native';
import { popupButtonNames } from '@/analytics/popupButtonNames';
import { dialogTexts as texts } from '@/cart/dialogTexts';
import type { ProductRecord } from '@/contract/records/product';
import { useGoBack } from '@/core/useGoBack';
import { toNumber } from '@/core/values/numbers';
import { Dialog } from '@/ui/modals/Dialog';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useSmallOrangeButton } from './useSmallOrangeButton';

interface NowInCartModalProps {
  products?: readonly Partial<Pick<ProductRecord, 'id' | 'display_name' | 'quantity' | 'format'>>[];
}

/** Lists the products that were added to the cart together. Closing the list also leaves the screen. */
export const NowInCartModal = ({ products = [] }: NowInCartModalProps) => {
  const styles = useStyles();
  const button = useSmallOrangeButton();
  const goBack = useGoBack();
  const [isVisible, setVisible] = useState(true);
  const close = () => {
    setVisible(false);
    goBack();
  };
  return (
    <Dialog
      isDark
      isVisible={isVisible}
      animationType="slide"
      onCloseModal={null}
      onRequestClose={close}
      title={texts.ITEM_ADDED_TO_CART}
      message={texts.FOLLOWING_ADDED_TO_CART}
      primary={{ label: popupButtonNames.TUMULOY, onPress: close, ...button }}
    >
      <View style={styles.list}>
        {products
          .filter(({ id, quantity }) => id && toNumber(quantity) > 0)
          .map(({ id, display_name = '', quantity = '', format = '' }) => (
            <Text key={id} style={styles.product}>{`${display_name} -${quantity} ${format}`}</Text>
          ))}
      </View>
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  list: { alignSelf: 'stretch', gap: 4, marginTop: 8 },
  product: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
