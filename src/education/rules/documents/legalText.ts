interface LegalSection {
  heading: string;
  text: string;
}

/**
 * A legal document, with its parts in reading order. A sentence with links to both policies stands between `preText`
 * and `preTextSuffix`. `PolicyLinks` draws that sentence.
 */
export interface LegalText {
  preText: string;
  preTextSuffix: string;
  sections: readonly LegalSection[];
}
