export interface PhoneContact {
  givenName?: string | null;
  familyName?: string | null;
  phones?: readonly { number?: string | null }[];
}
