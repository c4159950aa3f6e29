import { type CURSOR_TYPES, TYPES } from '@/contract/catalog';
import type {
  BannerEntry,
  ContentCardRecord,
  CustomListEntry,
  MarketingToolRecord,
} from '@/contract/records/marketingTool';
import { isInBetween } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isPriceMovementCard } from './contentCardKinds';
import { getMetaData } from './toolSettings';

type Tools = readonly MarketingToolRecord[];

export const isLiveTool = ({ start_time, end_time }: MarketingToolRecord) => isInBetween(start_time, end_time);

/** Makes a card for each product of a marketing tool. If the tool has no products, it gets a single card. */
export const processContentCards = (tools: Tools): ContentCardRecord[] =>
  tools.flatMap(({ ids, other_variables, type, ...tool }) => {
    const settings = getMetaData(other_variables, TYPES.CONTENT_CARD);
    if (!ids?.length) return [{ ...settings, ...tool }];
    // A card about a price change is for one pack. A card of any other kind is for all packs of the product.
    const key = isPriceMovementCard(settings) ? 'productId' : 'productTemplateId';
    return ids.map(({ id, dynamic_value }) => ({
      [key]: id ?? '',
      ...(dynamic_value && { beforePrice: toNumber(dynamic_value) }),
      ...settings,
      ...tool,
    }));
  });

const toCustomList = (tool: MarketingToolRecord): CustomListEntry => {
  const settings = getMetaData(tool.other_variables, TYPES.CUSTOM_LIST) ?? {};
  const { id, name, priority, description, ids, start_time, end_time, merchant, created_at } = tool;
  return {
    id: String(id),
    title: name,
    screen: name,
    customListName: name,
    image: '',
    priority: toNumber(priority),
    banner: settings.custom_list_banner_image || '',
    description: description || '',
    borderColor: settings.border_color || '',
    ids,
    start_time: start_time || '',
    end_time: end_time || '',
    show_timer: settings.show_timer || '0',
    merchant_id: merchant,
    custom_list_thumbnail_image: settings.custom_list_thumbnail_image,
    created_at,
    customListBGImage: settings.custom_list_banner_image_2 || '',
    timerBGColor: settings.timer_bg_color || '',
    timerText: settings.timer_text || '',
  };
};

/** The lists of products that are valid now. */
export const processCustomList = (tools: Tools) => tools.filter(isLiveTool).map(toCustomList);

/** Copies each banner for every location in which it is shown. */
export const processBanners = (tools: Tools): BannerEntry[] =>
  tools.flatMap((tool) => {
    const { start_time: start_date, end_time: end_date, location } = tool;
    const banner = { ...tool, ...getMetaData(tool.other_variables, TYPES.GENERIC_BANNER), start_date, end_date };
    return location ? location.map((location_names) => ({ ...banner, location_names })) : [banner];
  });

/**
 * Despite its name, this returns the tool that ends first. It chooses from the tools that are valid now, or from all
 * tools if none is valid.
 */
export const getLatestTool = (tools: Tools): MarketingToolRecord => {
  const live = tools.filter(isLiveTool);
  return orderBy(live.length ? live : tools, ['end_time', 'created_at'], ['asc', 'desc'])[0] ?? {};
};

type CursorType = (typeof CURSOR_TYPES)[keyof typeof CURSOR_TYPES];

/** The cursor of the next page for one kind of tool. After the last page it is undefined or empty. */
export const handleCursor = (cursors: readonly Partial<Record<CursorType, string>>[], type: CursorType) =>
  cursors.find((cursor) => type in cursor)?.[type];
