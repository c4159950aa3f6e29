import { FormFieldType } from '@/contract/eServices';
import type {
  RemittanceFieldView,
  RemittanceGroup,
  RemittanceGroups,
  RemittanceInput,
  RemittanceSelection,
  RemittanceSubGroup,
} from '@/contract/records/remittance';
import { parseJSONObjectString } from '@/core/values/json';
import { readForm } from '@/eservices/rules/billForm';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { containsSignatureKey, containsUserIDKey, listsOf } from './formData';

const { SEND_MONEY, RECEIVE_MONEY } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_TYPES;

/** A remittance with a chosen partner. */
export type Remittance = RemittanceSelection & Required<Pick<RemittanceSelection, 'partner' | 'flow'>>;

export const isSent = ({ flow }: RemittanceSelection) => flow === SEND_MONEY.label;

/** The entries without pictures, because a draft must not keep customers' pictures on the phone. */
export const withoutPictures = (input: RemittanceInput = {}): RemittanceInput =>
  Object.fromEntries(Object.entries(input).filter(([, { image, frontID, backID }]) => !image && !frontID && !backID));

const viewsOf = ({ partner }: Remittance) => readForm<RemittanceFieldView>(partner.form_fields);

export const groupsOf = (remittance: Remittance): readonly RemittanceGroup[] => {
  const { send = [], receive = [] } = parseJSONObjectString<RemittanceGroups>(remittance.partner.group_fields);
  return isSent(remittance) ? send : receive;
};

/**
 * The first part of a group that the owner still has to fill in. Optional parts can be skipped, but at least one part
 * must be filled in.
 */
export const missingPart = (remittance: Remittance, group: string, parts: readonly RemittanceSubGroup[]) => {
  const isSaved = ({ key }: RemittanceSubGroup) => remittance.inputData?.[group]?.[key] !== undefined;
  const isNeeded = ({ key }: RemittanceSubGroup) =>
    viewsOf(remittance).some(
      ({ group_key, subgroup_key, required }) => group_key === group && subgroup_key === key && required,
    );
  return parts.find((part) => !isSaved(part) && isNeeded(part)) ?? (parts.some(isSaved) ? undefined : parts[0]);
};

export const isGroupFilled = (remittance: Remittance, { key, subgroup = [] }: RemittanceGroup) =>
  subgroup.length ? !missingPart(remittance, key, subgroup) : remittance.inputData?.[key]?.form_fields !== undefined;

export const getModifiedGroups = (remittance: Remittance) =>
  groupsOf(remittance).map((group) => ({ ...group, isFilled: isGroupFilled(remittance, group) }));

/** Opens a group of the form, and returns the changed remittance. */
export const openGroup = (
  remittance: Remittance,
  { key, group, title, subgroup = [] }: RemittanceGroup,
): Remittance => ({
  ...remittance,
  title,
  group_title: title,
  group: key,
  sub_group: subgroup,
  subgroup_key: undefined,
  fields: viewsOf(remittance).filter(({ group_key }) => group_key === group),
});

/** Opens one part of the open group, and returns the changed remittance. */
export const openSubGroup = (remittance: Remittance, { key, name }: RemittanceSubGroup): Remittance => ({
  ...remittance,
  title: name,
  subgroup_key: key,
  fields: viewsOf(remittance).filter(
    ({ group_key, subgroup_key }) => group_key === remittance.group && subgroup_key === key,
  ),
});

/** The screen on which the open group or part is filled in. */
export const screenOf = ({ sub_group, subgroup_key }: Remittance) => {
  if (subgroup_key === undefined && sub_group?.length) return 'SubDetailsGrouping';
  if (containsUserIDKey(subgroup_key)) return 'UserIDScreen';
  return containsSignatureKey(subgroup_key) ? 'RemittanceSignatureScreen' : 'PartnerFormFields';
};

/** Adds the entries of the open form, and returns the changed remittance. */
export const withEntries = (
  remittance: Remittance,
  fields: readonly RemittanceFieldView[],
  pictures: { image?: string; frontID?: string; backID?: string } = {},
): Remittance => {
  const { group = '', subgroup_key: list = 'form_fields', inputData } = remittance;
  return {
    ...remittance,
    inputData: { ...inputData, [group]: { ...inputData?.[group], ...pictures, [list]: fields } },
  };
};

export const entriesOf = (input: RemittanceInput = {}): readonly RemittanceFieldView[] =>
  Object.values(input).flatMap(listsOf).flat();

export const amountOf = (input?: RemittanceInput) => entriesOf(input).find(({ key }) => key === FormFieldType.AMOUNT);

/**
 * The names of the fields that the owner left empty, for events. The forms for sending and for receiving money have
 * different fields.
 */
export const fieldsLeftBlank = (remittance: Remittance) => {
  const { formFlag } = isSent(remittance) ? SEND_MONEY : RECEIVE_MONEY;
  const placeOf = ({ key, group_key, subgroup_key }: RemittanceFieldView) => [group_key, subgroup_key, key].join('\n');
  const filled = new Set(entriesOf(remittance.inputData).flatMap((entry) => (entry.value ? [placeOf(entry)] : [])));
  return viewsOf(remittance)
    .filter((view) => view[formFlag] && !filled.has(placeOf(view)))
    .map(({ title, key }) => title || key)
    .join(',');
};

/** True if there is a signature and an ID. The owner then has to check these pictures. */
export const hasPictures = ({ inputData = {} }: Remittance) => {
  const groups = Object.keys(inputData);
  return groups.some(containsSignatureKey) && groups.some(containsUserIDKey);
};
