import { screenNames } from '@/contract/names/screenNames';
import { NearestDeals } from '@/vouchers/components/list/NearestDeals';
import { texts } from '@/vouchers/texts';
import { DealsSheet } from './DealsSheet';

/** The deals that a supplier's order could still get. */
export const AvailablePromosBottomSheet = ({ merchantId, onClosed }: { merchantId: string; onClosed: () => void }) => (
  <DealsSheet title={texts.AVAILABLE_PROMOS} onClosed={onClosed}>
    {(close) => (
      <NearestDeals
        merchantId={merchantId}
        title={texts.AVAILABLE_PROMO_BTM_SHEET_HEADER}
        screenName={screenNames.MyCart}
        componentName="NearestVouchers"
        closeBottomSheet={close}
      />
    )}
  </DealsSheet>
);
