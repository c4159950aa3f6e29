import { envConfig } from '@/core/settings/envConfig';

const steps = { step1: 0, step2: 1, step3: 2 } as const;

/** The steps of a sign-up, counted from 0. The short sign-up has no fourth one. */
export const stepCountProgress: typeof steps & { readonly step4?: 3 } = envConfig.IS_MINIMAL_SIGNUP
  ? steps
  : { ...steps, step4: 3 };

export const totalSteps = Object.keys(stepCountProgress).length;

export const PRESIGNED_URL_UPLOAD_TYPE = { STORE_IMAGE: 'STORE_IMAGE' } as const;
export const PRESIGNED_URL_MIME = { IMAGE_JPEG: 'image/jpeg' } as const;
