import { useState } from 'react';
import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { isWallets } from '@/core/eServices/serviceTests';
import { HeaderWithSubHeading } from '@/eservices/components/HeaderWithSubHeading';
import { openSalePayment } from '@/eservices/load/components/openSalePayment';
import { SaleDetails } from '@/eservices/load/components/SaleDetails';
import { loadTexts as texts } from '@/eservices/load/texts';
import { serviceEntry } from '@/eservices/rules/providers';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

const screenName = screenNames.ConfirmSkuDetailsActivity;

/** A page that shows what is sold, to whom and for how much, before it is paid. */
const ConfirmSkuDetailsScreen = () => {
  const purchase = usePaymentDetailsSelector().selectedMerchantData;
  const [isLeaving, setLeaving] = useState(false);
  const { eService = '', category } = purchase;
  const confirm = async () => {
    const button_name = ButtonNames.CONFIRM_AND_CONTINUE;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    setLeaving(true);
    await openSalePayment({ screenName, useCase: serviceEntry(eService, category).SERVICE_NAME ?? '' });
    setLeaving(false);
  };
  return (
    <OrderTemplate showHeader={false} screenName={screenName}>
      <HeaderWithSubHeading
        heading={isWallets(eService) ? appStrings.CASH_IN : texts.PREPAID_LOAD}
        subHeading={texts.CONFIRM_DETAILS}
        screenName={screenName}
        testID="confirm-sale-page"
      />
      <View style={styles.page}>
        <SaleDetails purchase={purchase} testID="confirm-sale-details" />
      </View>
      <ScreenFoot>
        <LargeButton
          label={texts.CONFIRM}
          onPress={confirm}
          isLoading={isLeaving}
          buttonTestID="confirm-sale-page-btn"
        />
      </ScreenFoot>
    </OrderTemplate>
  );
};

export default ConfirmSkuDetailsScreen;

const styles = { page: { flex: 1, paddingTop: 12 } } as const;
