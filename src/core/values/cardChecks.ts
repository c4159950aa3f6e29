import { cardCheckStatus } from '@/contract/paths/cardChecks';

/** A bank checks a card payment on a web page. This gives the parameters in that page's URL. */
export const getCardOTPUrlParams = (address: string): Readonly<Record<string, string>> => {
  try {
    return Object.fromEntries(new URL(address).searchParams);
  } catch {
    return {};
  }
};

export const isCreditCardOTPSuccess = (status?: string) => status === cardCheckStatus.VERIFIED;
export const isCreditCardOTPFailed = (status?: string) => status === cardCheckStatus.FAILED;
