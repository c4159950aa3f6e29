import { NeedsApproval } from './approval';
import { type Call, notPaid, Refusal, type RestCall, type RestHandler } from './service';
import { perWorld } from './world/world';

interface Payment {
  /**
   * The app's own reference for the payment. If the app sends the same reference again, nothing more is paid, and the
   * app gets the first result.
   */
  reference: (call: RestCall) => unknown;
  amount: (call: RestCall) => unknown;
  pay: (call: RestCall, amount: number) => unknown;
}

const results = perWorld(() => new Map<string, unknown>());
const keyOf = ({ store }: Call, route: string, reference: unknown) => `${store.username} ${route} ${reference}`;

/** Finds the result of an earlier payment. `reference` is the app's own reference for this payment. */
export const paymentResult = (call: Call, route: string, reference: unknown) =>
  results(call.world).get(keyOf(call, route, reference));

/** Makes the handler of a route that takes payments. It makes only one payment for each reference. */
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
      // If the app sends the same reference again, it must get the same refusal, so save the refusal. But don't save it
      // for an approved payment. The owner can approve that payment again, and it may succeed then.
      if (name && error instanceof Refusal && !call.approved) known.set(key, error);
      throw error;
    }
  };
