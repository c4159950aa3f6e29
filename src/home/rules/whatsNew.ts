import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isLiveTool } from '@/marketing/rules/tools';

export const filterValidTools = (tool: MarketingToolRecord) => Boolean(tool.is_active) && isLiveTool(tool);

interface Choice {
  /** True to sort by priority. News with the same priority start with the newest. */
  sort?: boolean;
  limit?: number;
}

/** The news items that are valid now. */
export const chooseNews = (tools: readonly MarketingToolRecord[], { sort, limit }: Choice = {}) => {
  const valid = tools.filter(filterValidTools);
  const sorted = sort ? orderBy(valid, [({ priority }) => toNumber(priority), 'created_at'], ['asc', 'desc']) : valid;
  return sorted.slice(0, limit);
};
