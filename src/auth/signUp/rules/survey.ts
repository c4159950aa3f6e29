import type { SignUpRecord } from '@/auth/routes';
import { toJSONStringify } from '@/core/values/json';

/** What the server keeps of a sign-up: one for each mobile number. */
export interface SurveyRecord<Form = string> {
  id: string;
  created_by?: string | null;
  assigned_to?: string | null;
  mobile?: string | null;
  longitude?: number | null;
  latitude?: number | null;
  complete_address?: string | null;
  /** The sign-up record; as JSON text until a caller has read it. */
  form_data: Form;
  filepath?: string | null;
  source?: string | null;
  referrer_code?: string | null;
}

/** The number under which the server keeps the survey of a record. */
export const getContactNumberInRecord = (record?: SignUpRecord | null) => record?.contact_no ?? '';

/** The survey in an answer, its form as JSON text in whatever way it was sent. */
export const modifySurveyResponse = ({
  id = '',
  form_data,
  ...survey
}: Partial<SurveyRecord<unknown>>): SurveyRecord => ({
  ...survey,
  id,
  form_data: typeof form_data === 'string' ? form_data : toJSONStringify(form_data),
});
