import type { Biller, ReceiptOption } from '@/contract/records/biller';
import type { Numeric } from '@/contract/records/values';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { useLoad } from '@/services/requests/useLoad';

const { API_BASE_URL, API_BASE_URL_V2, ENDPOINTS } = ESERVICE_MERCHANT_DATA.billers;

export const useGetFormFieldsByBillerID = (biller_id?: Numeric) =>
  useLoad(
    async () => {
      const request = { baseURL: API_BASE_URL_V2, path: ENDPOINTS.GET_FORM_FIELDS, params: { biller_id } };
      return answered((await sendSignedIn<Pick<Biller, 'id' | 'form_fields'>>(request)).data);
    },
    biller_id !== undefined && String(biller_id),
  );

/** Loads the ways in which a customer can get the receipt. */
export const getCommsOptions = async () => {
  const request = { baseURL: API_BASE_URL, path: ENDPOINTS.GET_COMMS_OPTIONS };
  return answered((await sendSignedIn<readonly ReceiptOption[]>(request)).data);
};

export const useGetCommsOptions = () => useLoad(getCommsOptions);
