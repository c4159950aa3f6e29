import { type ComponentProps, useCallback } from 'react';
import type { VoucherRecord } from '@/contract/records/voucher';
import { TAB_VOUCHERS_SCREEN } from '@/core/appTexts/rewards';
import { isNuro } from '@/core/settings/editions';
import { DripQuestions } from '@/messages/components/questions/DripQuestions';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { noDeal } from '@/vouchers/rules/lists/choice';
import { type DealEntry, isHeading, isMission } from '@/vouchers/rules/lists/entries';
import { CardView } from './CardView';
import { EveryDayDealsEmptyView } from './EveryDayDealsEmptyView';

type Row = Pick<
  ComponentProps<typeof CardView>,
  'selectVoucherFlow' | 'selectedTOCVoucherId' | 'closeBottomSheet' | 'source' | 'screenName'
>;

interface AllSuperDealsProps extends Row {
  vouchers?: readonly DealEntry[];
  /** Called with the id of the chosen deal, or with '-1' if the owner wants none. */
  setSelectedTOCVoucherId?: (id: string) => void;
  renderListHeaderComponent?: ComponentProps<typeof ZTFlatList>['ListHeaderComponent'];
  /** True once all deals have loaded. Before that, an empty list doesn't mean that there are no deals. */
  isComplete?: boolean;
}

const keyOf = (entry: DealEntry, index: number) => {
  if (isHeading(entry)) return `${entry.key}-${entry.title}`;
  return isMission(entry) ? `mission-${entry.id}` : entry.id || String(index);
};

/** Deals and missions with headings. The owner can choose one deal for an order. */
export const AllSuperDeals = ({
  vouchers = [],
  setSelectedTOCVoucherId,
  renderListHeaderComponent,
  isComplete = true,
  selectVoucherFlow,
  selectedTOCVoucherId,
  closeBottomSheet,
  source,
  screenName,
}: AllSuperDealsProps) => {
  const toggle = useCallback(
    ({ promotion_id = noDeal }: VoucherRecord) =>
      setSelectedTOCVoucherId?.(promotion_id === selectedTOCVoucherId ? noDeal : promotion_id),
    [selectedTOCVoucherId, setSelectedTOCVoucherId],
  );
  const renderItem = useCallback(
    ({ item, index }: { item: DealEntry; index: number }) => {
      const next = vouchers[index + 1];
      return (
        <CardView
          index={index}
          data={item}
          isEmpty={isHeading(item) && (!next || isHeading(next))}
          handleTOCVoucherSelection={toggle}
          selectVoucherFlow={selectVoucherFlow}
          selectedTOCVoucherId={selectedTOCVoucherId}
          closeBottomSheet={closeBottomSheet}
          source={source}
          screenName={screenName}
        />
      );
    },
    [vouchers, toggle, selectVoucherFlow, selectedTOCVoucherId, closeBottomSheet, source, screenName],
  );
  return (
    <ViewportTracker style={{ flex: 1 }}>
      <ZTFlatList
        data={vouchers}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={5}
        ListHeaderComponent={renderListHeaderComponent}
        ListFooterComponent={vouchers.length && !isNuro() ? <DripQuestions /> : null}
        ListEmptyComponent={
          isComplete ? (
            <EveryDayDealsEmptyView
              text={TAB_VOUCHERS_SCREEN.EMPTY_ALL_HEADER}
              subText={TAB_VOUCHERS_SCREEN.EMPTY_ALL_SUB_HEADER}
            />
          ) : null
        }
        contentContainerStyle={{ paddingBottom: 24 }}
      />
    </ViewportTracker>
  );
};
