import { intentTypes } from '@/core/settings/editions';
import { useZTMutation } from '@/services/requests/useZTMutation';

export const UPDATE_BRIVO_INTENT = `
  mutation updateBrivoIntent($brivo_intent: BrivoIntent!) {
    response: update_brivo_intent(brivo_intent: $brivo_intent)
  }
`;

/** Reports to the back end what an owner wants to do first. The app doesn't wait for the answer. */
export const useUpdateBrivoIntent = () => {
  const { queryData } = useZTMutation({ query: UPDATE_BRIVO_INTENT, location: 'UPDATE_BRIVO_INTENT' });
  return {
    updateBrivoIntent: ({ brivoIntent = intentTypes.ESERV }: { brivoIntent?: string }) =>
      void queryData({ variables: { brivo_intent: brivoIntent } }),
  };
};
