import type { FormField } from './form';
import type { Flag, JsonText, Numeric } from './values';

interface RemittanceRegion {
  id: Numeric;
  name: string;
}

/** Who sends and pays out money. */
export interface RemittancePartnerRecord {
  id: number;
  long_name: string;
  short_name: string;
  logo_url?: string;
  /** A list `views` of `RemittanceFieldView`. */
  form_fields?: JsonText;
  /** `RemittanceGroups`. */
  group_fields?: JsonText;
  regions?: readonly RemittanceRegion[];
  /** Pesos that the message to the receiver costs. */
  sms_charges?: number;
}

/** A partner with whom this store works. */
export interface StorePartnerEntry {
  id: number;
  partner_id: number;
  is_enabled: Flag | boolean;
  partner: RemittancePartnerRecord;
}

/** What the remittance service says at the start. */
export interface RemittancePartners {
  is_store_blocked?: Flag | boolean;
  is_store_enabled?: Flag | boolean;
  partners?: readonly StorePartnerEntry[];
}

export interface RemittanceSubGroup {
  key: string;
  name: string;
}

/** Fields that are filled in on one screen, or on one for each sub-group. */
export interface RemittanceGroup {
  key: string;
  /** The `group_key` of its fields. */
  group: string;
  title: string;
  subgroup?: readonly RemittanceSubGroup[];
}

export type RemittanceGroups = Partial<Record<'send' | 'receive', readonly RemittanceGroup[]>>;

export interface RemittanceFieldView extends FormField {
  group_key: string;
  subgroup_key?: string;
  /** The field belongs to this kind of remittance. */
  is_send?: boolean;
  is_receive?: boolean;
  /** Of a checkbox's group: the key of the field whose value this one can take over. */
  dependent_value?: string;
}

/** What was typed into one group: a list under the key of each sub-group, or one under "form_fields". */
export interface RemittanceGroupInput {
  /** Addresses of pictures. */
  image?: string;
  frontID?: string;
  backID?: string;
  [list: string]: readonly RemittanceFieldView[] | string | undefined;
}

/** By the group's key. */
export type RemittanceInput = Readonly<Record<string, RemittanceGroupInput>>;

export interface ProcessingFeeData {
  /** Pesos, as sent to be paid out. */
  amount: number;
  region_id?: Numeric;
  processingFee: number;
  percentage: number;
  /** For the message to the receiver. */
  smsFee: number;
  /** With both fees. */
  total: number;
}

/** What a remittance adds to the purchase's payee. */
export interface RemittanceSelection {
  partner?: RemittancePartnerRecord;
  /** The `label` of a remittance type. */
  flow?: string;
  receiveCode?: string;
  inputData?: RemittanceInput;
  processingFeeData?: ProcessingFeeData;

  // The form that is open
  title?: string;
  group?: string;
  group_title?: string;
  sub_group?: readonly RemittanceSubGroup[];
  subgroup_key?: string;
  fields?: readonly RemittanceFieldView[];
}

/** From it the body of a remittance is made. */
export interface RemittanceRequest {
  data: RemittanceInput;
  partner: RemittancePartnerRecord;
  receiveCode?: string;
  flow: string;
  paymentMode?: string;
  processingFeeData?: ProcessingFeeData;
  transaction_status?: string;
}

/** The answer to a remittance. */
export interface RemittanceReply {
  c_order_id?: string;
  order_id?: string;
  rebate?: number;
}
