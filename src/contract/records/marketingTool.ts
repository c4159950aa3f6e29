import type { ServerProduct } from './product';
import type { JsonText, Numeric } from './values';

export interface MarketingToolItem {
  id: string;
  priority?: Numeric;
  dynamic_value?: Numeric | null;
}

/** A list, card or banner with which the app's maker presents products. */
export interface MarketingToolRecord {
  id?: string;
  type?: string;
  name?: string;
  description?: string;
  start_time?: string;
  end_time?: string;
  merchant?: string;
  /** The position in the list: lower numbers come first. */
  priority?: Numeric;
  other_variables?: JsonText;
  ids?: MarketingToolItem[];
  is_active?: boolean | number;
  location?: string[] | null;
  products?: ServerProduct[];
  applied_to?: unknown;
  store_list?: unknown;
  segments?: unknown;
  created_at?: string;
  updated_at?: string;
}

export interface ContentCardRecord extends Omit<MarketingToolRecord, 'ids' | 'other_variables' | 'type'> {
  type?: string;
  element1?: string;
  element2?: string;
  body_text?: string;
  body_text_color?: string;
  card_bg_color?: string;
  header_title?: string;
  header_text_color?: string;
  dynamic_text?: string;
  image?: string;
  icon?: string;
  is_static?: string;
  progressbar_bg_color?: string;
  metric_type?: string;
  target_value?: Numeric;
  pill_location?: string;
  productId?: string;
  productTemplateId?: string;
  beforePrice?: number;
}

export interface CustomListEntry {
  id: string;
  title?: string;
  screen?: string;
  customListName?: string;
  image?: string;
  priority?: Numeric;
  banner?: string | null;
  description?: string;
  borderColor?: string;
  ids?: MarketingToolItem[];
  start_time?: string;
  end_time?: string;
  show_timer?: Numeric;
  merchant_id?: string;
  custom_list_thumbnail_image?: string;
  created_at?: string;
  customListBGImage?: string | number;
  timerBGColor?: string;
  timerText?: string;
  type?: string;
}

export interface BannerEntry extends MarketingToolRecord {
  banner_url?: string;
  redirectionURL?: string;
  start_date?: string;
  end_date?: string;
  location_names?: string;
}

/** The content of a nudge's `other_variables`. */
export interface NextActionNudgeVariables {
  next_action_nudge_type?: string;
  next_action_nudge_banner_image?: string;
  next_action_nudge_body_text?: string;
  next_action_nudge_default_cta_text?: string;
  next_action_nudge_redirection_link?: string;
  next_action_nudge_banner_duration?: number;
  /** The name of the screen that the link opens. The app shows this name during the countdown. */
  next_action_nudge_countdown_cta_location?: string;
  /** True if the link opens by itself after a countdown. */
  next_action_nudge_with_auto_redirect?: boolean;
}
