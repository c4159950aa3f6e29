import { cardCheckStatus } from '@/contract/paths/cardChecks';

/** The parameters in the address of a page on which a bank checks a card payment. */
export const getCardOTPUrlParams = (address: string): Readonly<Record<string, string>> => {
  try {
    return Object.fromEntries(new URL(address).searchParams);
  } catch {
    return {};
  }
};

export const isCreditCardOTPSuccess = (status?: string) => status === cardCheckStatus.VERIFIED;
export const isCreditCardOTPFailed = (status?: string) => status === cardCheckStatus.FAILED;
