import { useEffect, useState } from 'react';
import type { ProcessingFeeData } from '@/contract/records/remittance';
import { feeQuestion } from '@/eservices/remittance/rules/fee';
import type { Remittance } from '@/eservices/remittance/rules/groups';
import { useTerms } from '@/services/payments/useTerms';
import type { Loaded } from '@/services/requests/useLoad';
import { askFee, previewFee } from './remittanceFee';

/** The app asks for the fee when the owner has typed nothing for this time, in milliseconds. */
const pauseAfterKey = 500;

/**
 * The fee for the current entries, never for earlier ones. Returns nothing if there is no amount, or if the remittance
 * is a payout.
 */
export const useProcessingFee = (
  remittance?: Remittance,
  { isTyping = false } = {},
): Loaded<ProcessingFeeData> | undefined => {
  const question = remittance && feeQuestion(remittance);
  const key = question && JSON.stringify(question);
  const [asked, setAsked] = useState(key);
  useEffect(() => {
    if (key === asked) return;
    const timer = setTimeout(() => setAsked(key), pauseAfterKey);
    return () => clearTimeout(timer);
  }, [key, asked]);
  const ask = isTyping ? previewFee : askFee;
  const fee = useTerms(() => ask(JSON.parse(asked ?? ''), remittance!.partner), asked ?? false);

  if (!question) return;
  return key === asked ? fee : { status: 'loading', isReloading: false, reload: fee.reload };
};
