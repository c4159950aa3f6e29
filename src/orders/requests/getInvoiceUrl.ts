import { INVOICE_URL_ENDPOINT } from '@/contract/activities';
import { envConfig } from '@/core/settings/envConfig';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

/** The URL of a delivery's tax receipt. It is missing if there is no receipt yet. */
export const getInvoiceUrl = async (merchant_order_id: string) => {
  const answer = await sendSignedIn<{ invoice_url?: string } | null>({
    baseURL: envConfig.INVOICE_URL,
    path: INVOICE_URL_ENDPOINT,
    params: { merchant_order_id },
  }).catch(noneIfRefused);
  return answer?.data?.invoice_url;
};
