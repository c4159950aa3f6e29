import {
  finish_eserv_transaction,
  processing_eserv_transaction,
  use_eserv_ledra,
  use_eserv_tokara,
} from '@/analytics/events/eservices';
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
  service,
  provider,
  use_case: useCase,
  current_screen_name: screenName,
  state: isFromQuickLoad(fromQuickLoad),
});

interface Chosen extends Omit<Sold, 'fromQuickLoad'> {
  amount?: Numeric;
  /** How much the store can spend. If the owner pays with credit, only `credit` is set, and otherwise only `coins`. */
  credit?: number;
  coins?: number;
}

/** Reports how the owner has chosen to pay. */
export const logEservPaymentEvent = ({ amount, credit, coins, ...sold }: Chosen) => {
  const { state: _, ...described } = shared(sold);
  const parameters = {
    ...described,
    amount: amount || 0,
    ...(credit && { ledra_credits_available: credit, current_balance: credit }),
    ...(coins && { ledra_tokara_available: coins, current_balance: coins }),
  };
  if (credit) use_eserv_ledra({ parameters });
  else use_eserv_tokara({ parameters });
};

/** Reports that a payment is being sent. `startTime` is in milliseconds. */
export const logProcessingEservTransactionEvent = ({ startTime, ...sold }: Sold & { startTime: number }) =>
  processing_eserv_transaction({ parameters: { ...shared(sold), time_spent: Date.now() - startTime } });

interface Finished extends Sold {
  status: boolean | string;
  reason?: string | null;
  retry?: boolean;
  rebate?: Numeric | null;
  purchase: Pick<PaymentInProgress, 'sku' | 'id' | 'amount'>;
}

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
      eserv_transaction_status: status,
      reason,
      clicked_on_retry: retry,
      rebate,
      amount,
      merchant_id: sku || id || sold.provider,
      product_id: id || sold.provider,
    },
  });
