import { usePromotionsStatus } from '@/goods/state/usePromotionsStatus';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { reloadPromotions } from '@/vouchers/requests/loadPromotions';
import { texts } from '@/vouchers/texts';

/** Tells the owner that the deals of an order aren't loaded, and offers to load them. */
export const DealsMissing = () => {
  const status = usePromotionsStatus();
  if (status === 'loaded') return null;
  return (
    <LoadedView
      isSmall
      loaded={{ status, reload: reloadPromotions }}
      failedText={texts.ORDER_WITHOUT_DEALS}
      skeleton={<RowsLoader count={1} />}
      style={styles.notice}
    >
      {() => null}
    </LoadedView>
  );
};

const styles = { notice: { paddingHorizontal: 14 } };
