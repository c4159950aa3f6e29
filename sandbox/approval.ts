import { Refusal, type RestCall, type RestHandler } from './service';
import { perWorld, type World } from './world/world';

/** A payment throws this error if the owner of the store has to approve the payment first. */
export class NeedsApproval extends Error {}

interface HeldPayment {
  username: string;
  finish: () => unknown;
  isFinished?: true;
}

const held = perWorld(() => new Map<string, HeldPayment>());

/**
 * Makes a payment. If the owner has to approve it first, the answer has status 402, and `approvePayment` makes the
 * payment later.
 */
export const runOrHold = async (handler: RestHandler, call: RestCall, mustApprove: boolean) => {
  try {
    if (mustApprove) throw new NeedsApproval();
    return await handler(call);
  } catch (error) {
    if (!(error instanceof NeedsApproval)) throw error;
    const id = call.world.newId('risk-');
    const finish = () => handler(Object.assign(call, { approved: true }));
    held(call.world).set(id, { username: call.store.username, finish });
    const headers = { 'x-risk-state': 'AUTHORIZE', 'x-risk-id': id };
    throw new Refusal('Please approve this payment.', { status: 402, headers });
  }
};

/**
 * Makes a payment that was waiting for approval. Only the store that began the payment can approve it, and the payment
 * is made only once. If it fails, the owner can approve it again.
 */
export const approvePayment = async (world: World, username: string, id: string) => {
  const payment = held(world).get(id);
  if (payment?.username !== username) throw new Refusal(['Walang ganitong bayad.', 'There is no such payment.']);
  if (payment.isFinished) return;
  await payment.finish();
  payment.isFinished = true;
};
