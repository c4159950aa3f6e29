import type { StoreFormat } from '@/contract/records/storeFormat';
import { useLoaded } from '@/services/requests/useLoaded';

export const GET_STORE_FORMATS = `
  query getStoreFormats2 {
    response: get_store_formats_v2 {
      id
      name
      type
      flow
      retailer_type
      fmcgStoreCategory: fmcg_store_category
      questions { id question description input_type options { label value } }
    }
  }
`;

/** Loads the types of business that a store can have. */
export const useGetStoreFormat = () =>
  useLoaded<{ response?: readonly StoreFormat[] | null }>({
    query: GET_STORE_FORMATS,
    location: 'GET_STORE_FORMAT_DISPLAY',
  });
