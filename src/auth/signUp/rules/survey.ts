import type { SignUpRecord } from '@/auth/routes';
import { toJSONStringify } from '@/core/values/json';

/** The server's record of a sign-up. There is one for each mobile number. */
export interface SurveyRecord<Form = string> {
  id: string;
  created_by?: string | null;
  assigned_to?: string | null;
  mobile?: string | null;
  longitude?: number | null;
  latitude?: number | null;
  complete_address?: string | null;
  /** The sign-up record. It is JSON text until a caller has parsed it. */
  form_data: Form;
  filepath?: string | null;
  source?: string | null;
  referrer_code?: string | null;
}

/** The number under which the server stores the survey of this record. */
export const getContactNumberInRecord = (record?: SignUpRecord | null) => record?.contact_no ?? '';

/** Completes a survey from the server. Its `form_data` is then always JSON text, even if the server sent an object. */
export const modifySurveyResponse = ({
  id = '',
  form_data,
  ...survey
}: Partial<SurveyRecord<unknown>>): SurveyRecord => ({
  ...survey,
  id,
  form_data: typeof form_data === 'string' ? form_data : toJSONStringify(form_data),
});
