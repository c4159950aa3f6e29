import { INVOICE_URL_ENDPOINT } from '@/contract/activities';
import { envConfig } from '@/core/settings/envConfig';
import { judgeAnswer } from '@/services/requests/onRestAPICompleted';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

/** Where the tax receipt of a delivery is; nothing while there is none. */
export const getInvoiceUrl = async (merchant_order_id: string) => {
  const answer = await sendSignedIn<{ invoice_url?: string } | null>({
    baseURL: envConfig.INVOICE_URL,
    path: INVOICE_URL_ENDPOINT,
    params: { merchant_order_id },
  });
  return judgeAnswer(answer).data.data?.invoice_url;
};
