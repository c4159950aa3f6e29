import { useEffect, useState } from 'react';
import { TYPES } from '@/contract/catalog';
import type { MarketingToolRecord, NextActionNudgeVariables } from '@/contract/records/marketingTool';
import { parseJSONObjectString } from '@/core/values/json';
import { loadMarketingTools } from '@/marketing/requests/marketingTools';
import { endOf } from '@/platform/device/idle';

export interface Nudge extends Omit<MarketingToolRecord, 'other_variables'> {
  other_variables?: NextActionNudgeVariables;
}

/**
 * What the maker proposes as the next step, asked for once. Without a place or an answer there is none, nor once an answer
 * is late: others wait for it, and nothing is to move under a finger.
 */
export const useGetNextActionNudge = (location?: string) => {
  const [nextActionNudge, setNextActionNudge] = useState<Nudge>({});
  const [loadingNextAction, setLoading] = useState(location !== undefined);
  useEffect(() => {
    if (location === undefined) return;
    endOf(loadMarketingTools({ types: [TYPES.NEXT_ACTION_NUDGE], location })).then((answer) => {
      const [first] = answer?.tools ?? [];
      setNextActionNudge({ ...first, other_variables: parseJSONObjectString(first?.other_variables) });
      setLoading(false);
    });
  }, []);
  return { nextActionNudge, setNextActionNudge, loadingNextAction };
};
