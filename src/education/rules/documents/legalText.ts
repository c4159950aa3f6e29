interface LegalSection {
  heading: string;
  text: string;
}

/** A document in the order in which it is read. The link sentence, the same in both, stands before `preTextSuffix`. */
export interface LegalText {
  preText: string;
  preTextSuffix: string;
  sections: readonly LegalSection[];
}
