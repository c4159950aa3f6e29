import { screenNames } from '@/contract/names/screenNames';
import { ChooseDeal } from '@/vouchers/components/ChooseDeal';
import { texts } from '@/vouchers/texts';
import { DealsSheet } from './DealsSheet';

interface SupreDealsBottomSheetProps {
  merchantId: string;
  chosen?: string;
  onSelectVoucher: (id: string) => void;
  onClosed: () => void;
}

/** In which the deal of one supplier's order is chosen. */
export const SupreDealsBottomSheet = ({
  merchantId,
  chosen,
  onSelectVoucher,
  onClosed,
}: SupreDealsBottomSheetProps) => (
  <DealsSheet title={texts.CHOOSE_A_DEAL} onClosed={onClosed}>
    {(close) => (
      <ChooseDeal
        merchantId={merchantId}
        chosen={chosen}
        screenName={screenNames.MyCart}
        closeBottomSheet={close}
        onChoose={(id) => {
          onSelectVoucher(id);
          close();
        }}
      />
    )}
  </DealsSheet>
);
