interface LegalSection {
  heading: string;
  text: string;
}

/**
 * A legal document, with its parts in reading order. The sentence with the links is the same in both documents, and
 * stands before `preTextSuffix`.
 */
export interface LegalText {
  preText: string;
  preTextSuffix: string;
  sections: readonly LegalSection[];
}
