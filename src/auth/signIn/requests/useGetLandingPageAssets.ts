import { GET_LANDING_PAGE_ASSETS_BY_APP_TYPE } from '@/auth/requests/authGraphqlDocuments';
import { envConfig } from '@/core/settings/envConfig';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

export interface LandingAsset {
  key: string;
  url: string;
}

/** Loads the pictures for the first screen. If that fails, the screen works without them. */
export const useGetLandingPageAssets = ({ onCompleted }: { onCompleted?: (assets: LandingAsset[]) => void } = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: LandingAsset[] | null }>({
    query: GET_LANDING_PAGE_ASSETS_BY_APP_TYPE,
    location: 'GET_LANDING_PAGE_ASSETS',
    onCompleted: ({ response }) => onCompleted?.(response ?? []),
  });
  return {
    getLandingPageAssets: () => queryData({ variables: { appType: envConfig.FIRST_APP_TYPE } }),
    isGetLandingPageAssetsLoading: loading,
  };
};
