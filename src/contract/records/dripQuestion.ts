/** The ways to answer a question: by a picture, by several choices or on a scale. */
export const dripQuestionTypes = {
  VISUAL_ANALOG: 'VISUAL_ANALOG',
  MULTI_SELECT: 'MULTI_SELECT',
  SLIDER: 'SLIDER',
} as const;

export interface DripQuestionOption {
  image_url?: string | null;
  /** The text of the option. For a question with a slider, it is the name of a slider setting, such as "minimum". */
  label?: string;
  value?: string | number;
}

/** A short question to the owner. */
export interface DripQuestionRecord {
  id: string;
  slug?: string;
  namespace?: string;
  /** Only the first entry of this list is used. */
  form?: readonly {
    title?: string;
    body?: string;
    drip_question_options?: readonly DripQuestionOption[];
    fieldName?: string;
    /** One of `dripQuestionTypes`. */
    type?: string;
  }[];
  updated_at?: string;
  created_at?: string;
}

/** The questions that wait for an answer. */
export interface DripCollection {
  collection?: readonly DripQuestionRecord[];
  cursor?: string | null;
}

export interface DripAnswer {
  field_name: string;
  values: readonly string[];
}
