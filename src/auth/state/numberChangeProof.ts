/** How an owner without the old phone can verify their identity. */
export type OwnerProof = 'mpin' | 'answers';

interface NumberChange {
  /** The number that the owner wants to replace, as ten digits. */
  mobile: string;
  missing: readonly OwnerProof[];
  provedAt: number;
}

const lasts = 10 * 60_000;
let change: NumberChange | undefined;

/** Starts the change of a number. The owner's identity then has to be verified by each of the `needed` methods. */
export const beginNumberChange = (mobile: string, needed: readonly OwnerProof[]) => {
  change = { mobile, missing: needed, provedAt: 0 };
};

/** Records that the service has accepted the owner's MPIN or answers. */
export const addOwnerProof = (mobile: string, proof: OwnerProof) => {
  if (change?.mobile !== mobile) return;
  change = { mobile, missing: change.missing.filter((needed) => needed !== proof), provedAt: Date.now() };
};

/** True if all the needed verifications are complete, the last one less than ten minutes ago. */
export const isOwnerProved = (mobile: string) =>
  change?.mobile === mobile && change.missing.length === 0 && Date.now() - change.provedAt < lasts;

export const endNumberChange = () => {
  change = undefined;
};
