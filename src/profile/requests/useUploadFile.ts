import { useRef, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { isSuccess } from '@/core/values/statusTests';
import { upload } from '@/platform/storage/files';
import { PRESIGNED_URL_MIME, PRESIGNED_URL_UPLOAD_TYPE } from '@/profile/rules/profileUpgradeConstants';
import { runOperation } from '@/services/requests/runOperation';
import type { PhotoFile } from '@/ui/components/Camera';
import { Toast } from '@/ui/overlays/Toast';
import { GET_PRESIGNED_URL, PUT_PRESIGNED_URL } from './selfSignUpQueries';
import { useUpdateStoreByUsername } from './useUpdateStoreByUsername';

/** A URL from the server. The app uploads a photo to it, or downloads the uploaded photo from it. */
export interface DownloadRecord {
  url?: string;
}

interface Options {
  onCompleted?: (photo: DownloadRecord) => void;
  onFailed?: (reason?: unknown) => void;
}

const { STORE_IMAGE } = PRESIGNED_URL_UPLOAD_TYPE;
const { IMAGE_JPEG } = PRESIGNED_URL_MIME;

const ask = async (query: string, location: string, variables: object) => {
  const { response } = await runOperation<{ response?: DownloadRecord | null }>({ query, location, variables });
  return response ?? {};
};

/** The file name at the end of a URL. */
const fileNameIn = (address: string) => {
  const name = new URL(address).pathname.split('/').filter(Boolean).pop();
  if (!name) throw new Error('The address for the photo names no file');
  return name;
};

const requestAddress = async (username: unknown) => {
  try {
    return await ask(PUT_PRESIGNED_URL, 'PUT_PRESIGNED_URL', { username, mime: IMAGE_JPEG, upload_type: STORE_IMAGE });
  } catch (error) {
    Toast({ message: `Error fetching presigned URL ${(error as Error).message}` });
    throw error;
  }
};

/** Uploads a photo and sets it as the store's photo. */
export const useUploadFile = ({ onCompleted, onFailed }: Options = {}) => {
  const [loading, setLoading] = useState(false);
  const photoOnline = useRef<DownloadRecord>({});
  const { updateStore } = useUpdateStoreByUsername({
    onCompleted: () => onCompleted?.(photoOnline.current),
    onError: onFailed,
  });

  const uploadFile = async ({ uri }: Partial<PhotoFile> = {}) => {
    setLoading(true);
    const username = keyValueStore.get(storageKeys.USER_NAME);
    try {
      if (!uri) throw new Error('There is no photo to upload');
      const { url = '' } = await requestAddress(username);
      const filename = fileNameIn(url);
      if (!isSuccess(await upload(uri, url, IMAGE_JPEG))) throw new Error('The photo was not taken');
      photoOnline.current = await ask(GET_PRESIGNED_URL, 'GET_PRESIGNED_URL', { filename, download_type: STORE_IMAGE });
      await updateStore({ filepath: filename });
    } catch (error) {
      onFailed?.(error);
    }
    setLoading(false);
  };

  return { uploadFile, loading };
};
