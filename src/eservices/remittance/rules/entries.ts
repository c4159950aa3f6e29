import { DynamicViewType } from '@/contract/eServices';
import type { RemittanceFieldView, RemittanceGroupInput, RemittanceInput } from '@/contract/records/remittance';
import { isEmpty } from '@/core/values/isEmpty';
import { checkAndEnableCheckoutButton } from '@/eservices/rules/billForm';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { isBackIDImagePresent, isFrontIDImagePresent, photoKeys } from './formData';
import { entriesOf, type Remittance } from './groups';

type Fields = readonly RemittanceFieldView[];
type Photos = Pick<RemittanceGroupInput, 'frontID' | 'backID'>;

const { region } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_PROCESSING_FEE_PARAMS;

const isTicked = ({ type, value }: RemittanceFieldView) => type === DynamicViewType.Checkbox && value === true;

/**
 * Fills in the fields that repeat another field, such as an address. `dependent_value` is the key of that other field.
 */
const copyInto = (fields: Fields, input: RemittanceInput | undefined): Fields => {
  const known = new Map(entriesOf(input).flatMap(({ key, value }) => (isEmpty(value) ? [] : [[key, value]])));
  return fields.map((field) => {
    const value = field.dependent_value && known.get(field.dependent_value);
    if (value) return { ...field, value, editable: false };
    return field.dependent_value && field.editable === false ? { ...field, editable: true } : field;
  });
};

/** Empties the copied fields, and makes them editable again. */
const release = (fields: Fields): Fields =>
  fields.map((field) =>
    field.dependent_value && field.editable === false ? { ...field, value: undefined, editable: true } : field,
  );

/** Ticks or unticks a checkbox, and fills in or empties the copied fields. */
export const withCheckbox = (fields: Fields, position: number, isChecked: boolean, input?: RemittanceInput): Fields => {
  const changed = fields.map((field, index) => (index === position ? { ...field, value: isChecked } : field));
  return isChecked ? copyInto(changed, input) : release(changed);
};

/** The fields of the open form, with their saved values. */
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

/** Updates the copied values in all forms, after one form was saved. */
export const updateCopiedValues = (remittance: Remittance): Remittance => {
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

/** The key of the field that stands for a signature in the form. The signature itself is stored as a picture. */
export const signatureField = 'signature_field';

export const signatureEntry = ({ fields = [], group = '', subgroup_key }: Remittance): RemittanceFieldView => ({
  type: DynamicViewType.Text,
  title: 'Signature',
  required: true,
  group_key: group,
  subgroup_key,
  ...fields.find(({ key }) => key === signatureField),
  key: signatureField,
  value: 'Signature recorded',
});

/** Puts the photos into the fields of an ID. The keys of these fields depend on the kind of remittance. */
export const withPhotos = (fields: Fields, { frontID, backID }: Photos, flow: string): Fields => {
  const [front, back] = photoKeys(flow);
  const photos: Readonly<Record<string, string | undefined>> = { [front]: frontID, [back]: backID };
  return fields.map((field) => ({ ...field, value: photos[field.key] ?? field.value }));
};

/** True for the fields that the photos of an ID fill in. */
export const isPhoto = ({ key }: RemittanceFieldView) => isFrontIDImagePresent(key) || isBackIDImagePresent(key);

/**
 * True if the form for an ID is filled in correctly. Only optional photos may be missing. A partner may use the sender's
 * keys in a form for receivers, so the photos themselves count, and not the values of their fields.
 */
export const isIDComplete = (fields: Fields, { frontID, backID }: Photos) => {
  const isFilled = ({ key, required, value }: RemittanceFieldView) => {
    if (isFrontIDImagePresent(key)) return !required || !isEmpty(frontID);
    return isBackIDImagePresent(key) ? !required || !isEmpty(backID) : !isEmpty(value);
  };
  const others = fields.filter((field) => !isPhoto(field));
  return fields.length > 0 && fields.every(isFilled) && checkAndEnableCheckoutButton(others);
};
