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

/** The sheet in which the owner chooses a deal for one supplier's order. */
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
