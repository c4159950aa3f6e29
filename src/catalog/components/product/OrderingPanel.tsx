import { Text, View } from 'react-native';
import { DisplayBundleInclusions } from '@/catalog/components/DisplayBundleInclusions';
import { texts } from '@/catalog/productTexts';
import type { ProductRecord } from '@/contract/records/product';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { ProductItemView } from './ProductItemView';

interface OrderingPanelProps {
  /** The packs of one product. */
  products?: readonly ProductRecord[];
  isShowingPriceMovementCard?: boolean;
}

/** The packs of a product, with their chosen quantities. If the product is a bundle, its contents are shown first. */
export const OrderingPanel = ({ products = [], isShowingPriceMovementCard = false }: OrderingPanelProps) => {
  const styles = useStyles();
  const areDealsToCome = useAreDealsLoading();
  return (
    <View style={styles.panel}>
      <DisplayBundleInclusions bundle={products[0]} />
      <Text style={styles.question}>{texts.ILAND_ANG_GUSTO_MONG_I_ORDER}</Text>
      {products.map((pack, index) =>
        pack.is_disabled === 1 ? null : (
          <ReservedRoom
            key={pack.id}
            name={`pack ${pack.id}`}
            mayGrow={areDealsToCome}
            style={index > 0 && styles.next}
          >
            <ProductItemView product={pack} index={String(index)} showPriceMovementUI={isShowingPriceMovementCard} />
          </ReservedRoom>
        ),
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  panel: { gap: 4, padding: 14, backgroundColor: theme.surface },
  question: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  next: { borderTopWidth: 1, borderColor: theme.borderTertiary },
}));
