import { envConfig } from '@/core/settings/envConfig';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { ACTIVATE_APP } from './selfSignUpQueries';

interface Activated {
  response?: { appsUsed?: string[] | null } | null;
}

/** Adds this app to those that the store uses. */
export const useActivateApp = ({ onCompleted }: { onCompleted?: () => void } = {}) => {
  const { queryData, loading } = useZTMutation<Activated>({
    query: ACTIVATE_APP,
    location: 'ACTIVATE_APP',
    onCompleted: ({ response }) => {
      if (response?.appsUsed?.includes(envConfig.X_APP_TYPE)) onCompleted?.();
    },
  });
  return { callActivateApp: () => queryData(), loading };
};
