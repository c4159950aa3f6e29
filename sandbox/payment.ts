import { NeedsApproval } from './approval';
import { type Call, notPaid, Refusal, type RestCall, type RestHandler } from './service';
import { perWorld } from './world/world';

interface Payment {
  /** The client's own reference: a payment seen before gives its first result again. */
  reference: (call: RestCall) => unknown;
  amount: (call: RestCall) => unknown;
  pay: (call: RestCall, amount: number) => unknown;
}

const results = perWorld(() => new Map<string, unknown>());
const keyOf = ({ store }: Call, route: string, reference: unknown) => `${store.username} ${route} ${reference}`;

/** What came of the payment that the client made on that route under this reference; nothing when there is none. */
export const paymentResult = (call: Call, route: string, reference: unknown) =>
  results(call.world).get(keyOf(call, route, reference));

/** A route that moves money, with what all of them promise. */
export const payment =
  ({ reference, amount, pay }: Payment): RestHandler =>
  (call) => {
    const { store, world } = call;
    const pesos = Number(amount(call));
    if (!(pesos > 0)) throw notPaid('Ilagay ang halaga.', 'The amount is missing.');
    const name = reference(call);
    const key = keyOf(call, call.route, name);
    const known = results(world);
    if (name && known.has(key)) {
      const first = known.get(key);
      if (first instanceof Refusal) throw first;
      return first;
    }
    if (!call.approved && store.verifyPaymentsFrom > 0 && pesos >= store.verifyPaymentsFrom) throw new NeedsApproval();
    try {
      const result = pay(call, pesos);
      if (name) known.set(key, result);
      return result;
    } catch (error) {
      // What its owner has approved may be tried again: the balance may have been too low for it.
      if (name && error instanceof Refusal && !call.approved) known.set(key, error);
      throw error;
    }
  };
