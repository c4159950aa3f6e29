import { DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { RemittanceFieldView, RemittanceGroup } from '@/contract/records/remittance';
import { isEmpty } from '@/core/values/isEmpty';
import { formatMobileNumber3Parts, get10DigitContact } from '@/core/values/mobileNumbers';
import { getFormattedPesos } from '@/core/values/money';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { getLabelForDropDown, isAPhoneNumber } from '@/eservices/rules/billForm';
import { isImageType } from '@/eservices/rules/serviceTests';
import { signatureField } from './entries';
import { listsOf } from './formData';
import { groupsOf, type Remittance } from './groups';

interface GroupSummary extends RemittanceGroup {
  /** What was entered, a line for each field. */
  description: string;
}

const lineOf = (field: RemittanceFieldView) => {
  const { key, title = '', type, value } = field;
  if (isEmpty(value) || isImageType(type)) return [];
  if (type === DynamicViewType.Checkbox) return [title];
  if (key === signatureField) return [`${title}: ${texts.SIGNED}`];
  if (key === FormFieldType.AMOUNT) return [`${title}: ${getFormattedPesos(value)}`];
  const text = isAPhoneNumber(field) ? formatMobileNumber3Parts(get10DigitContact(String(value))) : undefined;
  return [`${title}: ${text ?? getLabelForDropDown(field)}`];
};

/** Each group of the remittance with all that was entered into it. */
export const formatInputData = (remittance: Remittance): GroupSummary[] =>
  groupsOf(remittance).map((group) => ({
    ...group,
    description: listsOf(remittance.inputData?.[group.key] ?? {})
      .flatMap((list) => list.flatMap(lineOf))
      .join('\n'),
  }));
