import { parseJSONObjectString } from '@/core/values/json';
import { removeSpaces } from '@/core/values/mobileNumbers';

/** Reports to the app which mobile number the owner types on the page of an e-wallet. The summary shows this number. */
export const FOR_MOBILE_NUMBER = `document.addEventListener('input', ({ target }) => {
  const value = String(target.value ?? '').replace(/\\D/g, '').replace(/^(63|0)(?=9)/, '');
  if (!/^9\\d{9}$/.test(value)) return;
  const message = JSON.stringify({ field: 'mobile_number', value });
  (window.ReactNativeWebView ?? parent).postMessage(message, '*');
}, true);`;

/** What the app knows about a payment from its page. */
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
