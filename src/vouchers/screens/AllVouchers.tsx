import { setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { ChooseDeal } from '@/vouchers/components/ChooseDeal';
import { TabVouchers } from '@/vouchers/components/list/TabVouchers';
import { testIds } from '@/vouchers/testIds';
import { texts } from '@/vouchers/texts';

/** All deals of the store, or only the deals that the owner can choose for an order. */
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
  const apply = (selectedTOCId: string) => {
    setTTIStartTime({ key: storageKeys.TTI_START_CONFIRM_ORDER_ACTIVITY });
    navigation.navigate('OrderConfirm', { ...context, selectedTOCId });
  };
  return (
    <SimpleTemplate
      headerTitle={selectVoucherFlow ? texts.CHOOSE_A_DEAL : appStrings.SUPER_DEALS}
      screenName={screenName}
      testID={testIds.ALL_VOUCHERS_SCREEN.CART_BTN}
    >
      {selectVoucherFlow ? (
        <ChooseDeal
          merchantId={merchant?.id ?? context.merchantId ?? ''}
          chosen={context.selectedTOCId}
          onChoose={apply}
          screenName={screenName}
        />
      ) : (
        <TabVouchers source={source} merchantId={merchant?.id} tabIndex={tabIndex} screenName={screenName} />
      )}
    </SimpleTemplate>
  );
};

export default AllVouchers;
