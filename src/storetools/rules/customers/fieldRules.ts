import { SukiTextInputErrors, Zoda } from '@/core/appTexts/customerBook';

const { amount, mobileNumber } = Zoda.formKeys;

const isAmount = (text: string) => /^\d+(\.\d{1,2})?$/.test(text) && Number(text) >= 1;
const isMobileNumber = (text: string) => /^(09|\+639)\d{9}$/.test(text);

interface Field {
  name: string;
  label: string;
  required?: boolean;
}

/** The error of a field, or an empty text if the field is right. */
export const checkField = ({ name, label, required }: Field, text: string) => {
  if (required && !text.trim()) return `Kailangan ng ${label}`;
  if (name === amount && !isAmount(text)) return SukiTextInputErrors.amount;
  if (name === mobileNumber && !isMobileNumber(text)) return SukiTextInputErrors.mobileNumber;
  return '';
};
