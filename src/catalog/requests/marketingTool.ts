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

/** A list of products that a link names. */
export interface LinkedList extends Omit<MarketingToolRecord, 'ids' | 'start_time' | 'end_time' | 'other_variables'> {
  ids?: readonly MarketingToolItem[] | null;
  startTime?: string;
  endTime?: string;
  /** A JSON record, with the list's banner as `custom_list_banner_image` and `show_timer`. */
  otherVariables?: string | null;
}

/** The list with that id; nothing where there is none. */
export const getMarketingToolById = async (id: string) => {
  const { getMarketingTool } = await runOperation<{ getMarketingTool?: LinkedList | null }>({
    query: GET_MARKETING_TOOL_BY_ID,
    location: 'GET_MARKETING_TOOL_BY_ID',
    variables: { id },
  });
  return getMarketingTool ?? undefined;
};

export const GET_MARKETING_TOOLS_OF_TYPE = `
  query getMarketingToolsOfType($types: [String], $location: String) {
    response: get_marketing_tools_by_type(types: $types, location: $location) {
      edges { id name type description start_time end_time merchant priority location other_variables }
    }
  }
`;

/** The maker's tools of one kind for a place in the app. */
export const getMarketingToolsOfType = async (type: string, location: string) => {
  const { response } = await runOperation<{ response?: { edges?: readonly MarketingToolRecord[] | null } | null }>({
    query: GET_MARKETING_TOOLS_OF_TYPE,
    location: 'GET_MARKETING_TOOLS_OF_TYPE',
    variables: { types: [type], location },
  });
  return response?.edges ?? [];
};
