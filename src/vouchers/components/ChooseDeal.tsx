import { useEffect, useMemo, useState } from 'react';
import { Text } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import { stringifyCounts } from '@/goods/rules/deals/lookUps';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { AllSuperDeals } from '@/vouchers/components/list/AllSuperDeals';
import { useSupplierDeals } from '@/vouchers/components/list/useDeals';
import { useDealsReport } from '@/vouchers/components/list/useDealsReport';
import { choiceAfterCartChange, choicesOf, selectableDeals } from '@/vouchers/rules/lists/choice';
import { isDeal } from '@/vouchers/rules/lists/entries';
import { testIds } from '@/vouchers/testIds';
import { texts } from '@/vouchers/texts';

interface ChooseDealProps {
  merchantId: string;
  /** The id of the chosen deal. It is '-1' for no deal, and '' if the owner hasn't chosen yet. */
  chosen?: string;
  onChoose: (id: string) => void;
  screenName: string;
  /** Closes the sheet that contains this list. */
  closeBottomSheet?: () => void;
}

/** The deals for one supplier's cart. The owner can choose one of them for the order. */
export const ChooseDeal = ({ merchantId, chosen = '', onChoose, screenName, closeBottomSheet }: ChooseDealProps) => {
  const styles = useStyles();
  const { deals, status, loadedWith } = useSupplierDeals(merchantId, {
    source: VoucherSource.ALL,
    hasMissions: false,
  });
  const shown = useMemo(() => selectableDeals(deals), [deals]);
  const [held, setHeld] = useState(chosen);
  const choice = status === 'loaded' ? choiceAfterCartChange(held, deals) : held;
  const countString = stringifyCounts(shown.filter(isDeal).length);
  useDealsReport({ deals: status === 'loaded' && deals, merchantId, screenName, componentName: 'All', countString });
  // Some deals may be used up by now, so load the promotions again.
  useEffect(() => emitAppEvent(productRefreshEvents.onRefreshCartPromos), []);

  const isChosen = choicesOf(deals).some(({ promotion_id }) => promotion_id === choice);
  return (
    <>
      <LoadedView loaded={loadedWith(shown)} failedText={texts.DEALS_NOT_LOADED} style={styles.waiting}>
        {(vouchers) => (
          <AllSuperDeals
            vouchers={vouchers}
            selectVoucherFlow
            selectedTOCVoucherId={choice}
            setSelectedTOCVoucherId={setHeld}
            source={VoucherSource.ALL}
            screenName={screenName}
            closeBottomSheet={closeBottomSheet}
          />
        )}
      </LoadedView>
      <ScreenFoot>
        <Text style={styles.note}>{texts.ONE_DEAL}</Text>
        <LargeButton
          label={isChosen ? texts.APPLY_PROMO : texts.ORDER_WITHOUT_DEAL}
          onPress={() => onChoose(choice)}
          buttonTestID={testIds.ALL_VOUCHERS_SCREEN.SUPER_DEALS_APPLY_BTN}
        />
      </ScreenFoot>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  waiting: { flex: 1, padding: 14 },
  note: { ...Typography.regularText, ...TextSize.note, textAlign: 'center', color: theme.textLow },
}));
