import { useEffect } from 'react';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { emitAppEvent, productRefreshEvents } from '@/core/events';
import type { ScreenProps } from '@/core/feature';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { NearestDeals } from '@/vouchers/components/list/NearestDeals';
import { testIds } from '@/vouchers/testIds';
import { texts } from '@/vouchers/texts';

const screenName = 'NearestVouchersActivity';

/** Shows the deals that an order could still get. The owner sees this before confirming the order. */
const NearestVouchers = ({ route: { params }, navigation }: ScreenProps<'NearestVouchers'>) => {
  const { merchant, storeMinOrderAmount, hasMetMinAmount, hasExistingOrder } = params;
  const { id = '', name = '' } = merchant ?? {};
  useEffect(() => {
    if (isZentaroFMCGById(id)) emitAppEvent(productRefreshEvents.onRefreshCartPromos);
  }, [id]);

  const goOn = () => {
    click_button({
      parameters: { 'Button Name': ButtonNames.TUMULOY_SA_CHECKOUT, current_screen_name: screenName },
    });
    setTTIStartTime({ key: storageKeys.TTI_START_CONFIRM_ORDER_ACTIVITY });
    const limits = { storeMinOrderAmount, hasMetMinAmount, hasExistingOrder };
    navigation.navigate('OrderConfirm', { merchantId: id, merchantName: name, ...limits });
  };
  return (
    <SimpleTemplate
      headerTitle={texts.HUWAG_KALIMUTAN}
      screenName={screenName}
      metaDataParam={{ merchant_id: id }}
      testID={screenName}
    >
      <NearestDeals
        merchantId={id}
        title={texts.MAKAKAMURA_DAHIL_SA_SUPER_DEALS}
        screenName={screenName}
        componentName="NearestVouchers"
      />
      <ScreenFoot>
        <LargeButton
          label={texts.IPAGPATULOY_ANG_ORDER}
          onPress={goOn}
          buttonTestID={testIds.NEAREST_VOUCHERS_SCREEN.ORDER_BTN}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

export default NearestVouchers;
