/** Each way in which an owner without the old phone can prove the account. */
export type OwnerProof = 'mpin' | 'answers';

interface NumberChange {
  /** The old number: ten digits. */
  mobile: string;
  missing: readonly OwnerProof[];
  provedAt: number;
}

const lasts = 10 * 60_000;
let change: NumberChange | undefined;

/** Begins the change of a number. Its owner then has to pass each of these. */
export const beginNumberChange = (mobile: string, needed: readonly OwnerProof[]) => {
  change = { mobile, missing: needed, provedAt: 0 };
};

/** Notes what the service has accepted. */
export const addOwnerProof = (mobile: string, proof: OwnerProof) => {
  if (change?.mobile !== mobile) return;
  change = { mobile, missing: change.missing.filter((needed) => needed !== proof), provedAt: Date.now() };
};

/** Whether all that the account asks for was passed, a short while ago. */
export const isOwnerProved = (mobile: string) =>
  change?.mobile === mobile && change.missing.length === 0 && Date.now() - change.provedAt < lasts;

export const endNumberChange = () => {
  change = undefined;
};
