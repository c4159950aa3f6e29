import { perWorld } from './world/world';

export interface LoggedRequest {
  /**
   * The names of a GraphQL request are its operation and its root fields. The names of a REST request are its path with
   * and without the method, such as "POST test/pay" and "test/pay".
   */
  names: string[];
  /** The name of the setting with the service's URL, such as `API_URI`. */
  service: string;
  /** The variables of a GraphQL request, or the fields in the query and body of a REST request. */
  fields: Record<string, unknown>;
  headers: Record<string, string>;
  at: number;
  /** Missing until the request has its answer. */
  status?: number;
}

export const requestLog = perWorld((): LoggedRequest[] => []);

const ofCards = ['card_number', 'expiry', 'cvv'];

/** Leaves out the data of a card, because this data must not be stored anywhere, not even in this log. */
export const withoutCards = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => !ofCards.includes(name)));
