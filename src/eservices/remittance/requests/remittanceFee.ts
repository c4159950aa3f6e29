import type { ProcessingFeeData, RemittancePartnerRecord } from '@/contract/records/remittance';
import { read } from '@/core/state/store';
import { toNumber } from '@/core/values/numbers';
import { type FeeQuestion, feeDataOf } from '@/eservices/remittance/rules/fee';
import { fetchService } from '@/eservices/requests/loadService';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

const { API_BASE_URL: baseURL, ENDPOINTS } = ESERVICE_MERCHANT_DATA.finance;

/** The fee to show while the owner types. It uses the SMS price that the app knew when the owner chose the partner. */
export const previewFee = async (
  question: FeeQuestion,
  partner: RemittancePartnerRecord,
): Promise<ProcessingFeeData> => {
  const path = ENDPOINTS.GET_PROCESSING_FEE;
  const { data } = await sendSignedIn<{ processing_fee?: number }>({ baseURL, path, params: question });
  return feeDataOf(question, toNumber(answered(data?.processing_fee)), partner);
};

const partnerNow = async (known: RemittancePartnerRecord) => {
  await fetchService('finance');
  const { partners = [] } = read(eServicesDataSlice.selectors.status).finance?.response ?? {};
  return partners.find(({ partner }) => partner?.id === known.id)?.partner ?? known;
};

/** Loads the fee and the partner's current price for the SMS. The returned total includes both. */
export const askFee = async (question: FeeQuestion, known: RemittancePartnerRecord): Promise<ProcessingFeeData> => {
  const [fee, partner] = await Promise.all([previewFee(question, known), partnerNow(known)]);
  return feeDataOf(question, fee.processingFee, partner);
};
