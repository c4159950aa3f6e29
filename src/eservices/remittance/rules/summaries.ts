import { paymentTexts } from '@/checkout/paymentTexts';
import { DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { SummaryRow } from '@/contract/records/eServicePayment';
import type { ProcessingFeeData, RemittanceFieldView, RemittanceGroup } from '@/contract/records/remittance';
import { appStrings } from '@/core/appStrings';
import { isImageType } from '@/core/eServices/serviceTests';
import { isEmpty } from '@/core/values/isEmpty';
import { formatMobileNumber3Parts, get10DigitContact } from '@/core/values/mobileNumbers';
import { getFormattedPesos } from '@/core/values/money';
import { remittanceTexts as texts } from '@/eservices/remittance/texts';
import { getLabelForDropDown, isAPhoneNumber } from '@/eservices/rules/billForm';
import { signatureField } from './entries';
import { listsOf } from './formData';
import { groupsOf, type Remittance } from './groups';

interface GroupSummary extends RemittanceGroup {
  /** The entered values, one line for each field. */
  description: string;
}

const writtenValue = (field: RemittanceFieldView) => {
  const { key, value } = field;
  if (key === signatureField) return texts.SIGNED;
  if (key === FormFieldType.AMOUNT) return getFormattedPesos(value);
  const text = isAPhoneNumber(field) ? formatMobileNumber3Parts(get10DigitContact(String(value))) : undefined;
  return text ?? getLabelForDropDown(field);
};

const lineOf = (field: RemittanceFieldView) => {
  const { title = '', type, value } = field;
  if (isEmpty(value) || isImageType(type)) return [];
  return type === DynamicViewType.Checkbox ? [title] : [`${title}: ${writtenValue(field)}`];
};

/** Each group of the remittance, with all its entered values. */
export const formatInputData = (remittance: Remittance): GroupSummary[] =>
  groupsOf(remittance).map((group) => ({
    ...group,
    description: listsOf(remittance.inputData?.[group.key] ?? {})
      .flatMap((list) => list.flatMap(lineOf))
      .join('\n'),
  }));

const nameOrNumber = (field: RemittanceFieldView) =>
  isAPhoneNumber(field) || (field.type === DynamicViewType.Text && /name/i.test(field.key));

/** The sum that is sent, and the fees. */
export const feeRows = ({ amount, processingFee, smsFee }: ProcessingFeeData): SummaryRow[] => [
  { header: texts.AMOUNT_TO, message: getFormattedPesos(amount) },
  { header: appStrings.PROCESSING_FEE, message: getFormattedPesos(processingFee) },
  ...(smsFee ? [{ header: paymentTexts.SMS_FEE, message: getFormattedPesos(smsFee) }] : []),
];

/** The data that a customer may want to write down: the people with their numbers, the sum and the fees. */
export const sentRows = (remittance: Remittance): SummaryRow[] => {
  const { inputData = {}, processingFeeData } = remittance;
  const people = groupsOf(remittance).flatMap(({ key, title }) => {
    const fields = listsOf(inputData[key] ?? {}).flat();
    const values = fields.filter((field) => nameOrNumber(field) && !isEmpty(field.value)).map(writtenValue);
    return values.length ? [{ header: title, message: values.join('\n') }] : [];
  });
  return [...people, ...(processingFeeData ? feeRows(processingFeeData) : [])];
};
