import { answer_survey } from '@/analytics/events/engagement';
import { screenHistory } from '@/analytics/screenHistory';
import { useCases } from '@/contract/names/analyticsNames';
import type { DripAnswer, DripCollection, DripQuestionRecord } from '@/contract/records/dripQuestion';
import { toJSONStringify } from '@/core/values/json';
import { dripCollection } from '@/messages/state/dripCollection';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { useZTMutation } from '@/services/requests/useZTMutation';

export const DRIP_QUESTIONS = `
  query getDripQuestions($namespace: String) {
    response: get_drip_questions(namespace: $namespace) {
      collection {
        id slug namespace
        form { body title drip_question_options { image_url label value } fieldName: field_name type }
        updated_at created_at
      }
      cursor
    }
  }
`;

export const POST_DRIP_QUESTIONS = `
  mutation postDripQuestion($formId: String!, $answers: DripAnswerInput!) {
    response: post_drip_answer(form_namespace: STORELINE_APP_DRIP_QUESTIONS, form_id: $formId, answers: $answers) {
      id form_id answers { field_name values }
    }
  }
`;

interface Questions {
  response?: DripCollection | null;
}

interface StoredAnswer {
  response?: { id?: string; answers?: DripAnswer } | null;
}

const variables = { namespace: 'storeline-app-drip-questions' };

/**
 * Stores the questions that the owner can still answer. One of them is asked before products of the morning deals go
 * into the cart.
 */
export const fillDripCollection = async () => {
  const { response } = await runOperation<Questions>({ query: DRIP_QUESTIONS, location: 'DRIP_QUESTIONS', variables });
  dripCollection.update({ collection: [], ...answered(response) });
};

interface Asking {
  /** Called with the next question, or with nothing if there is none. */
  onCompleted: (question?: DripQuestionRecord) => void;
  onFailed?: () => void;
}

export const useGetDripQuestions = ({ onCompleted, onFailed }: Asking) => {
  const { queryData } = useZTLazyQuery<Questions>({
    query: DRIP_QUESTIONS,
    location: 'DRIP_QUESTIONS',
    onCompleted: ({ response }) => onCompleted(response?.collection?.[0]),
    onError: onFailed,
  });
  return { getDripQuestionsGQL: () => queryData({ variables }) };
};

/** Sends an answer. `onComplete` runs even if that fails, so that the owner can go on. */
export const usePostDripQuestions = ({ onComplete }: { onComplete?: () => void }) => {
  const { queryData } = useZTMutation<StoredAnswer, { formId: string; answers: DripAnswer }>({
    query: POST_DRIP_QUESTIONS,
    location: 'POST_DRIP_QUESTIONS',
    onCompleted: ({ response }, sent) => {
      const { id, answers } = response ?? {};
      const { collection = [] } = dripCollection.get();
      dripCollection.update({ collection: collection?.filter((question) => question.id !== sent?.formId) });
      answer_survey({
        parameters: {
          'Survey Name': useCases.DripQuestionsSurvey,
          answer: toJSONStringify(answers),
          'Answer ID': id,
          current_screen_name: screenHistory().currentScreen ?? '',
        },
      });
      onComplete?.();
    },
    onError: onComplete,
  });
  return {
    postDripQuestionsGQL: (formId: string, answers: DripAnswer) => queryData({ variables: { formId, answers } }),
  };
};
