import { type DripQuestionRecord, dripQuestionTypes } from '@/contract/records/dripQuestion';
import { toNumber } from '@/core/values/numbers';
import { usePostDripQuestions } from '@/messages/requests/dripQuestions';
import { EmojiOptions } from './EmojiOptions';
import { MultiSelectOptions } from './MultiSelectOptions';
import { SliderOption } from './SliderOption';

interface DripQuestionsFooterProps {
  selectedQuestion: DripQuestionRecord;
  /** Runs after the answer, even if it couldn't be sent. */
  onComplete: () => void;
  onStart: () => void;
  screenName?: string;
}

/** False if the question has no options, or if this version of the app doesn't know its kind. */
export const canBeAnswered = ({ form }: DripQuestionRecord) => {
  const { type = '', drip_question_options: options } = form?.[0] ?? {};
  return type === dripQuestionTypes.SLIDER || (type in dripQuestionTypes && Boolean(options?.length));
};

/** The options to answer a question. They depend on the question's kind. */
export const DripQuestionsFooter = ({
  selectedQuestion,
  onComplete,
  onStart,
  screenName,
}: DripQuestionsFooterProps) => {
  const { postDripQuestionsGQL } = usePostDripQuestions({ onComplete });
  const [entry] = selectedQuestion.form ?? [];
  const options = entry?.drip_question_options ?? [];
  const onSubmit = (values: readonly (string | number)[]) => {
    onStart();
    postDripQuestionsGQL(selectedQuestion.id, { values: values.map(String), field_name: entry?.fieldName ?? '' });
  };
  const given = { onSubmit, screenName };

  switch (entry?.type) {
    case dripQuestionTypes.VISUAL_ANALOG:
      return <EmojiOptions options={options} {...given} />;
    case dripQuestionTypes.MULTI_SELECT:
      return <MultiSelectOptions options={options} {...given} />;
    case dripQuestionTypes.SLIDER: {
      const settings = Object.fromEntries(options.map(({ label, value }) => [label, value]));
      return (
        <SliderOption
          minValue={toNumber(settings.minimum ?? 1)}
          maxValue={toNumber(settings.maximum ?? 5)}
          step={toNumber(settings.step) || 1}
          prefix={String(settings.prefix ?? '')}
          suffix={String(settings.suffix ?? '')}
          {...given}
        />
      );
    }
    default:
      return null;
  }
};
