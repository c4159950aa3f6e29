import { readAgentCode } from '@/auth/signIn/rules/agentCode';
import { type QRType, QRTypes } from '@/contract/scanner';
import { parseAddress } from '@/core/values/addresses';
import { parseJSONIfString } from '@/core/values/json';
import { isObject } from '@/core/values/typeTests';

/** The data in an agent's code, or nothing if a part is missing. */
export const readAgent = (text: string) => {
  try {
    return readAgentCode(text);
  } catch {
    return undefined;
  }
};

/** The data in a bill's code, which is a URL. Some codes have quotation marks around the URL. */
export const readBill = (text: string) => {
  const address = parseAddress(text.replace(/["']/g, '').trim());
  return address && { token: address.searchParams.get('query') ?? undefined };
};

/** The kind of a code, if its text shows it. Any other code is sent to the service that identifies codes. */
export const kindOfCode = (text: string): QRType | undefined => {
  const content = parseJSONIfString(text);
  if (isObject(content) && ('username' in content || 'code' in content)) return QRTypes.PERSONNEL_VERIFICATION;
  return readBill(text)?.token ? QRTypes.LEDRA_BILL : undefined;
};
