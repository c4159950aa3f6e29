import type { JsonText } from './values';

export interface ActivityAction {
  key?: string;
  label?: string;
  icon?: string;
  enabled_status?: string[];
  data?: { concern?: number; issue_type?: number };
  parameters?: Record<string, unknown>;
}

/**
 * The texts and fields with which the app shows the activities of a category. A text can contain the name of a field,
 * such as "$txn_amount". The app replaces it by the field's value.
 */
export interface ActivityTemplate {
  template?: {
    summary?: { header?: string; sub_header?: string; additional_info?: string[]; [field: string]: unknown };
    details?: {
      name?: string;
      fields?: { name?: string; value?: string; icon?: string; enabled_status?: string[] }[];
      action?: { id?: string; title?: string; data?: string };
    }[];
    actions?: ActivityAction[];
    status?: string;
  };
  mappings?: {
    status?: Record<
      string,
      {
        color?: string;
        background_color?: string;
        text_value?: string;
        header?: string;
        description?: string;
        step_icons?: string[];
      }
    >;
    activity?: Record<string, { text?: string; title?: string }>;
  };
}

export interface ActivityExtras {
  order_id?: string;
  ticket_id?: string;
  loyalty_point_id?: string;
  delivery_charges?: string;
  credits_to_use?: string;
  points_to_use?: string;
  [field: string]: unknown;
}

/** Something that the store has ordered, paid or received. */
export interface ActivityRecord {
  id?: number;
  category?: string;
  subcategory?: string;
  app_status?: string;
  product_offering?: string;
  user_reference_no?: string;
  merchant_order_id?: string;
  provider_name?: string;
  /** True if the owner has rated the order. `is_positive` is true if the rating was good. */
  is_answered?: boolean;
  is_positive?: boolean;
  txn_date_time_ph?: string;
  txn_start_date_time_ph?: string;
  txn_latest_date_time_ph?: string;
  total_amount_paid?: string;
  txn_amount?: string;
  payment_method?: string;
  /** In a list of activities, this is a text. In the details of one activity, it is a record. */
  additional_data?: JsonText | ActivityExtras;
  templates?: ActivityTemplate;
  account_id?: number;
  merchant_id?: number;
  product_offering_id?: number;
  account_number?: string;
  merchant_status?: string;
  processing_fee?: string;
  product_config?: string;
  product_config_code?: string;
  provider_category?: string;
  provider_image?: string;
  rebate?: string;
}

export interface ActivityFilter {
  label?: string;
  search_str?: string;
  filter_type?: string;
}

export interface ActivityCategoryRecord {
  id?: string;
  category?: string;
  /** Absent on a top-level category. */
  subcategory?: string;
  label?: string;
  /** The URL of a picture, or a JSON text that names an icon by `icon` and `prefix`. */
  icon?: string;
  localFaIcon?: string;
  rank?: number;
  filter_default_text?: string;
  filters?: ActivityFilter[] | string;
  search_str?: string;
  filter_type?: string;
  isActivtiesCategory?: boolean;
}
