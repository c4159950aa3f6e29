import { parseJSONObjectString } from '@/core/values/json';
import { removeSpaces } from '@/core/values/mobileNumbers';

/**
 * A script that runs in the page of an e-wallet. It sends the app the mobile number that the owner types there, because
 * the summary shows this number.
 */
export const FOR_MOBILE_NUMBER = `document.addEventListener('input', ({ target }) => {
  const value = String(target.value ?? '').replace(/\\D/g, '').replace(/^(63|0)(?=9)/, '');
  if (!/^9\\d{9}$/.test(value)) return;
  ReactNativeWebView.postMessage(JSON.stringify({ field: 'mobile_number', value }));
}, true);`;

/** The details that the app knows about a payment. */
export interface Known {
  mobileNumber: string;
  referenceNumber: string | number;
}

/** Adds a message from the page to what the app knows about the payment. */
export const addPageMessage = (known: Known, text: string): Known => {
  const { field, value } = parseJSONObjectString<{ field: string; value: string | number }>(text);
  if (field === 'mobile_number') {
    const number = removeSpaces(String(value ?? ''));
    return number.length === 10 ? { ...known, mobileNumber: number } : known;
  }
  return field === 'reference_number' && value && !known.referenceNumber ? { ...known, referenceNumber: value } : known;
};
