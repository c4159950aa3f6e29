/** A question about the owner's kind of business. */
export interface FormatQuestion {
  id?: string;
  question: string;
  description?: string;
  input_type: string;
  options?: readonly { label: string; value: string }[] | null;
}

/** A kind of business. */
export interface StoreFormat {
  id: string;
  name: string;
  type?: string | null;
  /** The way to sign up with this kind of business: "normal", "informational" or "non-serviceable". */
  flow?: string | null;
  retailer_type?: string | null;
  fmcgStoreCategory?: string | number | null;
  questions?: readonly FormatQuestion[] | null;
}
