import type { FormField } from './form';
import type { Flag, JsonText, Numeric } from './values';

interface RemittanceRegion {
  id: Numeric;
  name: string;
}

/** A company that sends and pays out money. */
export interface RemittancePartnerRecord {
  id: number;
  long_name: string;
  short_name: string;
  logo_url?: string;
  /** The JSON text of a record with a list `views`. Each entry of that list is a `RemittanceFieldView`. */
  form_fields?: JsonText;
  /** The JSON text of a `RemittanceGroups` record. It says which fields the owner fills in on the same screen. */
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

/** The remittance partners of the store, and whether the store may use the service. */
export interface RemittancePartners {
  is_store_blocked?: Flag | boolean;
  is_store_enabled?: Flag | boolean;
  partners?: readonly StorePartnerEntry[];
}

export interface RemittanceSubGroup {
  key: string;
  name: string;
}

/**
 * A group of fields that the owner fills in on one screen. If the group has sub-groups, each sub-group has its own
 * screen.
 */
export interface RemittanceGroup {
  key: string;
  /** A field belongs to this group if its `group_key` has the same value. */
  group: string;
  title: string;
  subgroup?: readonly RemittanceSubGroup[];
}

export type RemittanceGroups = Partial<Record<'send' | 'receive', readonly RemittanceGroup[]>>;

export interface RemittanceFieldView extends FormField {
  group_key: string;
  subgroup_key?: string;
  /** True if the form for sending money has this field. `is_receive` is true if the form for receiving money has it. */
  is_send?: boolean;
  is_receive?: boolean;
  /**
   * The key of another field, such as "sender_city". A checkbox of the form copies that field's value into this field.
   */
  dependent_value?: string;
}

/**
 * The filled-in fields of one group. Each sub-group has a list under its own key. A group without sub-groups has one
 * list, under the key "form_fields".
 */
export interface RemittanceGroupInput {
  /** URLs of pictures. */
  image?: string;
  frontID?: string;
  backID?: string;
  [list: string]: readonly RemittanceFieldView[] | string | undefined;
}

/** The filled-in fields of all groups. Each key is the key of a group. */
export type RemittanceInput = Readonly<Record<string, RemittanceGroupInput>>;

export interface ProcessingFeeData {
  /** Pesos that the partner pays out. */
  amount: number;
  region_id?: Numeric;
  processingFee: number;
  percentage: number;
  /** The fee for the message to the receiver. */
  smsFee: number;
  /** The sum of `amount`, `processingFee` and `smsFee`. */
  total: number;
}

/** Fields that a remittance adds to the payee of a purchase. */
export interface RemittanceSelection {
  partner?: RemittancePartnerRecord;
  /** The `label` of a remittance type. */
  flow?: string;
  receiveCode?: string;
  inputData?: RemittanceInput;
  processingFeeData?: ProcessingFeeData;

  // The form that the owner is filling in
  title?: string;
  group?: string;
  group_title?: string;
  sub_group?: readonly RemittanceSubGroup[];
  subgroup_key?: string;
  fields?: readonly RemittanceFieldView[];
}

/** The data from which the request for a remittance is made. */
export interface RemittanceRequest {
  data: RemittanceInput;
  partner: RemittancePartnerRecord;
  receiveCode?: string;
  flow: string;
  paymentMode?: string;
  processingFeeData?: ProcessingFeeData;
  transaction_status?: string;
}

export interface RemittanceReply {
  c_order_id?: string;
  order_id?: string;
  rebate?: number;
}
