import { DynamicViewType } from '@/contract/eServices';
import type { RemittanceFieldView, RemittanceInput } from '@/contract/records/remittance';
import { isEmpty } from '@/core/values/isEmpty';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { entriesOf, type Remittance } from './groups';

type Fields = readonly RemittanceFieldView[];

const { region } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_PROCESSING_FEE_PARAMS;

const isTicked = ({ type, value }: RemittanceFieldView) => type === DynamicViewType.Checkbox && value === true;

/** Takes over what was entered elsewhere. Where there is nothing to take over, the field stays as it is. */
const copyInto = (fields: Fields, input: RemittanceInput | undefined): Fields => {
  const known = new Map(entriesOf(input).flatMap(({ key, value }) => (isEmpty(value) ? [] : [[key, value]])));
  return fields.map((field) => {
    const value = field.dependent_value && known.get(field.dependent_value);
    if (value) return { ...field, value, editable: false };
    return field.dependent_value && field.editable === false ? { ...field, editable: true } : field;
  });
};

/** Frees and empties what was taken over, and nothing else. */
const release = (fields: Fields): Fields =>
  fields.map((field) =>
    field.dependent_value && field.editable === false ? { ...field, value: undefined, editable: true } : field,
  );

/** The form after a press on one of its checkboxes. */
export const withBox = (fields: Fields, position: number, isChecked: boolean, input?: RemittanceInput): Fields => {
  const changed = fields.map((field, index) => (index === position ? { ...field, value: isChecked } : field));
  return isChecked ? copyInto(changed, input) : release(changed);
};

/** The form that is open, as it was left. */
export const openFields = ({
  fields = [],
  group = '',
  subgroup_key = 'form_fields',
  inputData,
  partner,
}: Remittance) => {
  const saved = inputData?.[group]?.[subgroup_key];
  const known = new Map(Array.isArray(saved) ? (saved as Fields).map(({ key, value }) => [key, value]) : []);
  const options = partner.regions?.map(({ id, name }) => ({ label: name, value: String(id) }));
  const filled: Fields = fields.map((field) => ({
    ...field,
    ...(known.has(field.key) && { value: known.get(field.key) }),
    ...(field.key === region && { options }),
  }));
  return filled.some(isTicked) ? copyInto(filled, inputData) : filled;
};

/** Lets what other forms have taken over from the one that was just saved follow it. */
export const followCopies = (remittance: Remittance): Remittance => {
  const { inputData = {} } = remittance;
  const followed = Object.entries(inputData).map(([group, input]) => [
    group,
    Object.fromEntries(
      Object.entries(input).map(([name, list]) => [
        name,
        Array.isArray(list) && list.some(isTicked) ? copyInto(list, inputData) : list,
      ]),
    ),
  ]);
  return { ...remittance, inputData: Object.fromEntries(followed) };
};
