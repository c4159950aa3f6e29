import { finish_eserv_transaction, processing_eserv_transaction } from '@/analytics/events/eservices';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { Numeric } from '@/contract/records/values';
import { isFromQuickLoad } from './processing';

interface Sold {
  provider: string;
  service: string;
  screenName?: string;
  useCase?: string;
  fromQuickLoad?: boolean;
}

const shared = ({ provider, service, screenName, useCase, fromQuickLoad }: Sold) => ({
  ...{ service, provider },
  use_case: useCase,
  current_screen_name: screenName,
  state: isFromQuickLoad(fromQuickLoad),
});

/** A payment is on its way. `startTime` is in milliseconds. */
export const logProcessingEservTransactionEvent = ({ startTime, ...sold }: Sold & { startTime: number }) =>
  processing_eserv_transaction({ parameters: { ...shared(sold), time_spent: Date.now() - startTime } });

interface Finished extends Sold {
  status: boolean | string;
  reason?: string | null;
  retry?: boolean;
  rebate?: Numeric | null;
  purchase: Pick<PaymentInProgress, 'sku' | 'id' | 'amount'>;
}

/** A payment has ended. */
export const logFinishEservTransactionEvent = ({
  status,
  reason = null,
  retry = false,
  rebate = null,
  purchase: { sku, id, amount = 0 },
  ...sold
}: Finished) =>
  finish_eserv_transaction({
    parameters: {
      ...shared(sold),
      ...{ eserv_transaction_status: status, reason, clicked_on_retry: retry, rebate, amount },
      merchant_id: sku || id || sold.provider,
      product_id: id || sold.provider,
    },
  });
