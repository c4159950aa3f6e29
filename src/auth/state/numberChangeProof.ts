/** The ways in which an owner without the old phone can prove the account. */
export type OwnerProof = 'mpin' | 'answers';

interface NumberChange {
  /** The old number: ten digits. */
  mobile: string;
  missing: readonly OwnerProof[];
  provedAt: number;
}

const lasts = 10 * 60_000;
let change: NumberChange | undefined;

/** Starts the change of a number. The owner then has to give each of the needed proofs. */
export const beginNumberChange = (mobile: string, needed: readonly OwnerProof[]) => {
  change = { mobile, missing: needed, provedAt: 0 };
};

/** Records a proof that the service has accepted. */
export const addOwnerProof = (mobile: string, proof: OwnerProof) => {
  if (change?.mobile !== mobile) return;
  change = { mobile, missing: change.missing.filter((needed) => needed !== proof), provedAt: Date.now() };
};

/** True if the owner has given all the needed proofs, the last one less than ten minutes ago. */
export const isOwnerProved = (mobile: string) =>
  change?.mobile === mobile && change.missing.length === 0 && Date.now() - change.provedAt < lasts;

export const endNumberChange = () => {
  change = undefined;
};
