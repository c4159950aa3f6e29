/** A person in the phone's own address book. */
export interface PhoneContact {
  givenName?: string | null;
  familyName?: string | null;
  phones?: readonly { number?: string | null }[];
}
