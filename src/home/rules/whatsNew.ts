import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { isLiveTool } from '@/marketing/rules/tools';

export const filterValidTools = (tool: MarketingToolRecord) => Boolean(tool.is_active) && isLiveTool(tool);

interface Choice {
  /** By priority, the newest of each first. */
  sort?: boolean;
  limit?: number;
}

/** The news that hold now. */
export const chooseNews = (tools: readonly MarketingToolRecord[], { sort, limit }: Choice = {}) => {
  const valid = tools.filter(filterValidTools);
  const sorted = sort ? orderBy(valid, [({ priority }) => toNumber(priority), 'created_at'], ['asc', 'desc']) : valid;
  return sorted.slice(0, limit);
};
