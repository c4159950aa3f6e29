import { TYPES } from '@/contract/catalog';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import { parseJSONObjectString } from '@/core/values/json';
import { convertBooleanToNumber } from '@/core/values/typeTests';

type Settings = Readonly<Record<string, unknown>>;

/** A content card's field -> the setting that it comes from. */
const cardFields = {
  element1: 'ele1',
  body_text: 'body_text',
  body_text_color: 'body_text_color',
  element2: 'ele2',
  card_bg_color: 'content_card_bg_color',
  header_title: 'header_text',
  header_text_color: 'header_text_color',
  dynamic_text: 'ele2_dynamic_text',
  image: 'content_card_element1_image',
  type: 'content_card_type',
  icon: 'content_card_element1_icon',
  progressbar_bg_color: 'ele2_progressBar_bg_color',
  metric_type: 'ele2_progressBar_metric',
  target_value: 'ele2_progressBar_target_value',
  pill_location: 'location_pill',
} as const satisfies { readonly [K in keyof ContentCardRecord]?: string };

const orElse = (value: unknown, absent: unknown) => (value === undefined ? absent : value);

export const getContentCardMetaData = (settings: Settings): Partial<ContentCardRecord> => ({
  ...Object.fromEntries(Object.entries(cardFields).map(([field, name]) => [field, orElse(settings[name], '')])),
  is_static: String(convertBooleanToNumber(settings.is_static)),
});

/** Type of a marketing tool -> the function that reads its settings. */
const readers = {
  [TYPES.CONTENT_CARD]: getContentCardMetaData,
  [TYPES.E_KALYO_BANNER]: (settings: Settings) => ({
    banner_url: orElse(settings.duridu_banner_image, '') as string,
    /** The seconds until the banner opens the next screen by itself. */
    redirection_countdown_time: orElse(settings.redirection_countdown_time, 3) as number,
  }),
  [TYPES.GENERIC_BANNER]: ({ image, redirect }: Settings) => ({
    banner_url: orElse(image, '') as string,
    redirectionURL: redirect as string | undefined,
  }),
  [TYPES.CUSTOM_LIST]: (settings: Settings) => settings as Readonly<Record<string, string | undefined>>,
};
type Readers = typeof readers;

/**
 * Reads the settings in a marketing tool's `other_variables`. Returns undefined if the text contains no settings, or if
 * `readers` has no function for this type of tool.
 */
export const getMetaData = <T extends string>(text: unknown, type: T | undefined) => {
  const settings = parseJSONObjectString(text);
  const read = Object.hasOwn(readers, type ?? '') ? readers[type as keyof Readers] : undefined;
  if (!read || !Object.keys(settings).length) return undefined;
  return read(settings) as T extends keyof Readers ? ReturnType<Readers[T]> : Settings | undefined;
};
