import { screenNames } from '@/contract/screenNames';
import type { ScreenProps } from '@/core/feature';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { ChooseDeal } from '@/vouchers/components/choice/ChooseDeal';
import { TabVouchers } from '@/vouchers/components/list/TabVouchers';
import { testIds } from '@/vouchers/testIds';
import { texts } from '@/vouchers/texts';

/** All deals of the store; or those that an order can have, to choose one. */
const AllVouchers = ({ route: { params }, navigation }: ScreenProps<'AllVouchers'>) => {
  const {
    selectVoucherFlow,
    source,
    merchant,
    tabIndex,
    screenName: _,
    isSevenAmDealsVisible: __,
    ...context
  } = params;
  const screenName = selectVoucherFlow
    ? screenNames.Vouchers.VouchersSelectionActivity
    : screenNames.AllVouchersActivity;
  return (
    <SimpleTemplate
      headerTitle={selectVoucherFlow ? texts.CHOOSE_A_DEAL : texts.SUPER_DEALS_TITLE}
      screenName={screenName}
      testID={testIds.ALL_VOUCHERS_SCREEN.CART_BTN}
    >
      {selectVoucherFlow ? (
        <ChooseDeal
          context={{ merchantId: merchant?.id, ...context }}
          navigation={navigation}
          screenName={screenName}
        />
      ) : (
        <TabVouchers {...{ source, merchantId: merchant?.id, tabIndex, screenName }} />
      )}
    </SimpleTemplate>
  );
};

export default AllVouchers;
