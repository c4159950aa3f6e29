import { perWorld } from './world/world';

export interface LoggedRequest {
  /** Operation and root fields, or "POST test/pay" and "test/pay". */
  names: string[];
  /** Setting that holds the service's base address. */
  service: string;
  /** Variables, or fields of query and body. */
  fields: Record<string, unknown>;
  headers: Record<string, string>;
  at: number;
  /** Absent while there is no answer. */
  status?: number;
}

export const requestLog = perWorld((): LoggedRequest[] => []);

const ofCards = ['card_number', 'expiry', 'cvv'];

/** Removes the data of a card, because nothing may store it, not even the log. */
export const withoutCards = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => !ofCards.includes(name)));
