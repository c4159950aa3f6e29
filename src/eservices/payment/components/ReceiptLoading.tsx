import { useEffect } from 'react';
import { screenNames } from '@/contract/names/screenNames';
import { isBillers, isWallets } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { getProcessingMessages, getScreenName, RECEIPT_LOADING } from '@/eservices/rules/processing';
import { useGetDuriduReceipt } from '@/orders/requests/useGetDuriduReceipt';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { Toast } from '@/ui/overlays/Toast';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { ProcessingSteps } from './ProcessingSteps';

/** Fetches the receipt of a payment, and shows it. */
export const ReceiptLoading = ({ route: { params }, navigation }: ScreenProps<'ProcessingScreen'>) => {
  const { eServiceType = '', order_id } = params;
  const messages = params.messages ?? getProcessingMessages(RECEIPT_LOADING);
  const tellInFront = useTellInFront();
  const { runGetReceipt } = useGetDuriduReceipt({
    orderId: order_id,
    onCompleted: (receiptUrl) => {
      const screenName = screenNames.TransactionReceiptScreen;
      tellInFront(() => navigation.navigate('ReceiptViewScreen', { receiptUrl, screenName }));
    },
    onFailed: () =>
      tellInFront(() => {
        Toast({ message: texts.NO_RECEIPT });
        navigation.goBack();
      }),
  });
  useEffect(() => {
    if (isBillers(eServiceType)) runGetReceipt('bills');
    else runGetReceipt(isWallets(eServiceType) ? 'wallets' : 'history');
  }, []);
  useBackHandler({ onPressBack: navigation.goBack });
  return (
    <OrderTemplate showHeader={false} screenName={getScreenName(eServiceType) ?? ''}>
      <ProcessingSteps messages={messages} />
    </OrderTemplate>
  );
};
