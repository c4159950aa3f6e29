import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import type { RemittanceFieldView } from '@/contract/records/remittance';
import type { Remittance } from '@/eservices/remittance/rules/groups';
import { keepRemittance } from '@/eservices/remittance/state/remittance';
import { logEnterRemittanceFieldsEvent } from './events';

interface Form {
  remittance: Remittance;
  screenName: string;
  fields: readonly RemittanceFieldView[];
  /** The remittance with the new entries. */
  entered: Remittance;
  navigation: { goBack: () => void };
}

/** Saves the entries of one form, and returns to the screen from which the owner opened the form. */
export const saveForm = ({ remittance, screenName, fields, entered, navigation }: Form) => {
  logEnterRemittanceFieldsEvent(remittance, screenName, fields);
  keepRemittance(entered);
  setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_FORM_GO_BACK });
  navigation.goBack();
};
