import type { MarketingToolItem, MarketingToolRecord } from '@/contract/records/marketingTool';
import { runOperation } from '@/services/requests/runOperation';

export const GET_MARKETING_TOOL_BY_ID = `
  query getMarketingTool($id: String!) {
    getMarketingTool: get_marketing_tool(id: $id) {
      id name description startTime: start_time endTime: end_time applied_to merchant hubs priority type
      otherVariables: other_variables ids { id priority } store_list is_active created_at updated_at location segments
    }
  }
`;

/** A list of products that a link opens. */
interface LinkedList extends Omit<MarketingToolRecord, 'ids' | 'start_time' | 'end_time' | 'other_variables'> {
  ids?: readonly MarketingToolItem[] | null;
  startTime?: string;
  endTime?: string;
  /** A JSON object with the fields `custom_list_banner_image` (the banner of the list) and `show_timer`. */
  otherVariables?: string | null;
}

export const getMarketingToolById = async (id: string) => {
  const { getMarketingTool } = await runOperation<{ getMarketingTool?: LinkedList | null }>({
    query: GET_MARKETING_TOOL_BY_ID,
    location: 'GET_MARKETING_TOOL_BY_ID',
    variables: { id },
  });
  return getMarketingTool ?? undefined;
};
