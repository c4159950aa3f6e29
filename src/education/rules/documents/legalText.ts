interface LegalSection {
  heading: string;
  text: string;
}

/**
 * A legal document, with its parts in reading order. Between `preText` and `preTextSuffix`, `PolicyLinks` draws a
 * sentence with links to both policies.
 */
export interface LegalText {
  preText: string;
  preTextSuffix: string;
  sections: readonly LegalSection[];
}
