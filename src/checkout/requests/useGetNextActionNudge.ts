import { useEffect, useState } from 'react';
import { TYPES } from '@/contract/catalog';
import type { MarketingToolRecord, NextActionNudgeVariables } from '@/contract/records/marketingTool';
import { parseJSONObjectString } from '@/core/values/json';
import { loadMarketingTools } from '@/marketing/requests/marketingTools';
import { resultOrTimeout } from '@/platform/device/idle';

export interface Nudge extends Omit<MarketingToolRecord, 'other_variables'> {
  other_variables?: NextActionNudgeVariables;
}

/**
 * Loads the next step that the maker suggests, only once. If there is no location or no answer, there is no suggestion.
 * A late answer is ignored, because other parts of the screen wait for it and nothing may move under a finger.
 */
export const useGetNextActionNudge = (location?: string) => {
  const [nextActionNudge, setNextActionNudge] = useState<Nudge>({});
  const [loadingNextAction, setLoading] = useState(location !== undefined);
  useEffect(() => {
    if (location === undefined) return;
    resultOrTimeout(loadMarketingTools({ types: [TYPES.NEXT_ACTION_NUDGE], location })).then((answer) => {
      const [first] = answer?.tools ?? [];
      setNextActionNudge({ ...first, other_variables: parseJSONObjectString(first?.other_variables) });
      setLoading(false);
    });
  }, []);
  return { nextActionNudge, setNextActionNudge, loadingNextAction };
};
