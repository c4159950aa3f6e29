import { readAgentCode } from '@/auth/signIn/rules/agentCode';
import { type QRType, QRTypes } from '@/contract/scanner';
import { parseAddress } from '@/core/values/addresses';
import { parseJSONIfString } from '@/core/values/json';
import { isObject } from '@/core/values/typeTests';

/** What an agent's code says; nothing when a part is missing. */
export const readAgent = (text: string) => {
  try {
    return readAgentCode(text);
  } catch {
    return undefined;
  }
};

/** The address in a bill's code. Some are printed in quotation marks. */
export const readBill = (text: string) => {
  const address = parseAddress(text.replace(/["']/g, '').trim());
  return address && { token: address.searchParams.get('query') ?? undefined };
};

/** Codes that tell by themselves what they are for. They are sent nowhere else. */
export const kindOfCode = (text: string): QRType | undefined => {
  const content = parseJSONIfString(text);
  if (isObject(content) && ('username' in content || 'code' in content)) return QRTypes.PERSONNEL_VERIFICATION;
  return readBill(text)?.token ? QRTypes.LEDRA_BILL : undefined;
};
