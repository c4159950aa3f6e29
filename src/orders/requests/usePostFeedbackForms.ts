import type { FeedbackType } from '@/contract/feedback';
import { dispatch } from '@/core/state/store';
import type { FeedbackAnswer } from '@/orders/rules/feedbackAnswer';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { tellFailure } from '@/services/requests/tellFailure';
import { useLoaded } from '@/services/requests/useLoaded';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { GET_FEEDBACK, POST_FEEDBACK } from './feedbackDocuments';

interface FeedbackRecord {
  id?: string;
  answers?: { no_of_stars?: number } | null;
  meta?: { is_completed?: boolean } | null;
}

/** Loads the record of an order's rating, and sends the owner's rating. */
export const usePostFeedbackForms = (reference_id: string, feedback_type: FeedbackType, onPosted: () => void) => {
  const record = useLoaded<{ get_feedback?: FeedbackRecord | null }>(
    { query: GET_FEEDBACK, location: 'useGetFeedbackForm' },
    { feedback_type, reference_id },
  );
  const form_id = record.data?.get_feedback?.id;
  const { queryData, loading } = useZTMutation({
    query: POST_FEEDBACK,
    location: 'usePostFeedbackForm',
    onCompleted: () => {
      // Lists show which orders are rated, so they must load again.
      dispatch(setReloadActivities());
      onPosted();
    },
    onError: tellFailure,
  });
  const postFeedbackForms = (answers: FeedbackAnswer) => {
    if (form_id && !loading) queryData({ variables: { reference_id, form_id, answers } });
  };
  return { record, postFeedbackForms, isPosting: loading };
};
