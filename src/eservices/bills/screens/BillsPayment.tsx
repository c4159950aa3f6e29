import { useEffect, useState } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { BillForm } from '@/eservices/bills/components/BillForm';
import { useGetFormFieldsByBillerID } from '@/eservices/bills/requests/billRequests';
import { billTexts as texts } from '@/eservices/bills/texts';
import { ProviderTitle } from '@/eservices/components/ProviderTitle';
import { readForm } from '@/eservices/rules/billForm';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { WalletDetails } from '@/wallet/components/WalletDetails';

const screenName = screenNames.BillerPaymentActivity;

/** The screen on which the owner enters a customer's bill. The biller defines the form. */
const BillsPayment = ({ route: { params }, navigation }: ScreenProps<'BillsPayment'>) => {
  // Keep this purchase, because the owner may begin another one before this screen closes.
  const [purchase] = useState(usePaymentDetailsSelector().selectedMerchantData);
  const { selectedMerchant: biller, eService = '' } = purchase;
  const [startTime] = useState(getCurrentTime);
  const form = useGetFormFieldsByBillerID(biller?.id);

  // If the browser has reloaded the page, the app no longer knows the biller.
  const isLost = biller?.id === undefined;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);
  useEffect(() => {
    if (form.status !== 'loaded') return;
    const componentName = ttiComponentNames.BILLER_PAYMENT_ACTIVITY.getFormFieldsAPI;
    const about = { service: eService, provider: String(biller?.id ?? '') };
    const { previousScreen: previousScreenName } = screenHistory();
    callTTIEvent({ componentName, startTime, current_screen_name: screenName, previousScreenName, ...about });
  }, [form.status]);

  if (isLost) return null;
  return (
    <SimpleTemplate
      customMidTextComponent={() => <ProviderTitle {...biller} />}
      screenName={screenName}
      showCartButton={false}
    >
      {params.showWalletDetails && <WalletDetails screenName={screenName} walletId="bill" />}
      <LoadedView
        loaded={form}
        failedText={texts.FORM_NOT_LOADED}
        skeleton={<RowsLoader count={3} height={60} gap={36} />}
        style={styles.waiting}
      >
        {({ form_fields }) => {
          const views = readForm(form_fields);
          if (!views.length) return <ZTEmptyList message={texts.NO_FORM} />;
          return (
            <BillForm views={views} purchase={purchase} navigation={navigation} ttiTimeStart={params.ttiTimeStart} />
          );
        }}
      </LoadedView>
    </SimpleTemplate>
  );
};

export default BillsPayment;

const styles = { waiting: { flex: 1, paddingTop: 32, paddingHorizontal: 14 } } as const;
