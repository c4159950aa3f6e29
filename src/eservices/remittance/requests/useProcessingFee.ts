import { useEffect, useState } from 'react';
import type { ProcessingFeeData } from '@/contract/records/remittance';
import { toNumber } from '@/core/values/numbers';
import { type FeeQuestion, feeDataOf, feeQuestion } from '@/eservices/remittance/rules/fee';
import type { Remittance } from '@/eservices/remittance/rules/groups';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { useTerms } from '@/services/payments/useTerms';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import type { Loaded } from '@/services/requests/useLoad';

const { API_BASE_URL: baseURL, ENDPOINTS } = ESERVICE_MERCHANT_DATA.finance;

/** In milliseconds: each key changes the amount. */
const pauseAfterKey = 500;

const askFee = async (question: FeeQuestion) => {
  const path = ENDPOINTS.GET_PROCESSING_FEE;
  const { data } = await sendSignedIn<{ processing_fee?: number }>({ baseURL, path, params: question });
  return toNumber(answered(data?.processing_fee));
};

/**
 * The fee for what is entered now; it never shows under other entries. Nothing while there is no amount, or where money
 * is received.
 */
export const useProcessingFee = (remittance?: Remittance): Loaded<ProcessingFeeData> | undefined => {
  const question = remittance && feeQuestion(remittance);
  const key = question && JSON.stringify(question);
  const [asked, setAsked] = useState(key);
  useEffect(() => {
    if (key === asked) return;
    const timer = setTimeout(() => setAsked(key), pauseAfterKey);
    return () => clearTimeout(timer);
  }, [key, asked]);
  const fee = useTerms(() => askFee(JSON.parse(asked ?? '')), asked ?? false);

  if (!remittance || !question) return;
  const { isReloading, reload } = fee;
  if (key !== asked) return { status: 'loading', isReloading: false, reload };
  if (fee.status !== 'loaded') return fee;
  return { status: 'loaded', data: feeDataOf(question, fee.data, remittance.partner), isReloading, reload };
};
