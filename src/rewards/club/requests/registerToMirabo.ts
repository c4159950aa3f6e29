import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { runOperation } from '@/services/requests/runOperation';

export const REGISTER_TO_MIRABO = `
  mutation registerToMirabo($store_id: String!) { register_to_mirabo(store_id: $store_id, fmcg_cookie: "") }
`;

/** Makes the store a member of the club. If the store is a member already, nothing changes. */
export const registerToMirabo = async () => {
  await runOperation({
    query: REGISTER_TO_MIRABO,
    location: 'REGISTER_TO_MIRABO',
    variables: { store_id: String(keyValueStore.get(storageKeys.FMCG_STORE_ID)) },
  });
  keyValueStore.set(storageKeys.MIRABOSTORE_STATUS, true);
};
