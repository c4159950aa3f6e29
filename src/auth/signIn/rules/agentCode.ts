import { isObject } from '@/core/values/typeTests';

/** What an agent's QR code holds; undefined for any other code. Throws where it is no JSON. */
export const readAgentCode = (text: string) => {
  const content: unknown = JSON.parse(text);
  const { code, username } = isObject(content) ? (content as Record<string, unknown>) : {};
  return code && username && typeof code === 'string' && typeof username === 'string' ? { code, username } : undefined;
};
