import { getMarketingToolById } from '@/catalog/requests/marketingTool';
import type { ProductListParams } from '@/catalog/routes';
import { isInBetween } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';
import { PRODUCTS_LIST_SOURCE } from '@/goods/rules/productConstants';
import { type Loaded, useLoad } from '@/services/requests/useLoad';

const { CUSTOM_LIST, PINAKAMABENTA } = PRODUCTS_LIST_SOURCE;

/** Loads the details of a product list that a link opens, such as its title and the ids of its products. */
const loadLinkedList = async ({ id = '', source }: ProductListParams): Promise<ProductListParams> => {
  const tool = await getMarketingToolById(id);
  const list = { customListData: { ids: tool?.ids ?? [] }, merchantId: tool?.merchant ?? undefined };
  if (source !== CUSTOM_LIST) return list;
  // A list that has ended, or hasn't started yet, shows nothing.
  if (!tool || !isInBetween(tool.startTime, tool.endTime)) return { customListData: { ids: [] } };
  const { custom_list_banner_image: banner, show_timer } = parseJSONObjectString<{
    custom_list_banner_image: string;
    show_timer: string | number;
  }>(tool.otherVariables);
  const { name: title, description, endTime: end_time } = tool;
  return { ...list, title, customListName: title, description, banner, end_time, show_timer };
};

/** The parameters of a product list. If a link has opened the list, the app has to load its parameters first. */
export const useLinkedList = (params: ProductListParams): Loaded<ProductListParams> => {
  const isLinked = Boolean(params.isDeeplink) && [CUSTOM_LIST, PINAKAMABENTA].some((one) => one === params.source);
  const linked = useLoad(() => loadLinkedList(params), isLinked && `${params.source} ${params.id}`);
  if (!isLinked) return { status: 'loaded', data: params, isReloading: false, reload: linked.reload };
  return linked.status === 'loaded' ? { ...linked, data: { ...params, ...linked.data } } : linked;
};
