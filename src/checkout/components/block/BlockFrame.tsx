import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { cardEdge } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';
import { BlockHead } from './BlockHead';
import { MissingForMinimum } from './MissingForMinimum';
import { ThumbnailGallery } from './ThumbnailGallery';

interface BlockFrameProps {
  payload: MerchantOrderPayload;
  /** True if the cart has enough goods for an order. */
  isAllowed: boolean;
  viewCart: () => void;
  tick?: ReactNode;
  /**
   * The owner's choices for the order, such as its date. If the cart is too small, a button for adding goods is shown
   * instead.
   */
  children: ReactNode;
}

/** The parts that every supplier's block shows. */
export const BlockFrame = ({ payload, isAllowed, viewCart, tick, children }: BlockFrameProps) => {
  const styles = useStyles();
  const { navigateToMerchantHome } = useMerchant({ merchant_id: payload.merchant_id });
  return (
    <View style={[styles.card, payload.isSelected && styles.ticked]}>
      <BlockHead payload={payload} onEdit={viewCart} tick={tick} />
      <ThumbnailGallery productList={payload.productList} onPressMore={viewCart} />
      {isAllowed ? (
        <View>{children}</View>
      ) : (
        <MissingForMinimum payload={payload} onAddItems={() => navigateToMerchantHome()} />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 12, padding: 12, backgroundColor: theme.surface },
  // A thicker border needs a smaller padding, so that the content stays in place.
  ticked: { padding: 11, borderWidth: 2, borderColor: theme.primaryBase },
}));
