import { isObject } from '@/core/values/typeTests';

/** Reads an agent's QR code. Returns undefined for any other code, and throws if the text isn't JSON. */
export const readAgentCode = (text: string) => {
  const content: unknown = JSON.parse(text);
  const { code, username } = isObject(content) ? (content as Record<string, unknown>) : {};
  return code && username ? { code: String(code), username: String(username) } : undefined;
};
