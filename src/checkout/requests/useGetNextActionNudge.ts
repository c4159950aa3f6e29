import { useEffect, useState } from 'react';
import { TYPES } from '@/contract/catalog';
import type { MarketingToolRecord, NextActionNudgeVariables } from '@/contract/records/marketingTool';
import { parseJSONObjectString } from '@/core/values/json';
import { unifyForm } from '@/core/values/unifyForms';
import { loadMarketingTools } from '@/marketing/requests/marketingTools';
import { resultOrTimeout } from '@/platform/device/idle';

export interface Nudge extends Omit<MarketingToolRecord, 'other_variables'> {
  other_variables?: NextActionNudgeVariables;
}

/**
 * Loads a suggestion for the owner's next step, only once. There is none if `location` is missing or the answer takes
 * too long. The rest of the screen waits for the answer, so that nothing moves later.
 */
export const useGetNextActionNudge = (location?: string) => {
  const [nextActionNudge, setNextActionNudge] = useState<Nudge>({});
  const [loadingNextAction, setLoading] = useState(location !== undefined);
  useEffect(() => {
    if (location === undefined) return;
    resultOrTimeout(loadMarketingTools({ types: [TYPES.NEXT_ACTION_NUDGE], location })).then((answer) => {
      const [first] = answer?.tools ?? [];
      setNextActionNudge({ ...first, other_variables: parseJSONObjectString(first?.other_variables, unifyForm) });
      setLoading(false);
    });
  }, []);
  return { nextActionNudge, setNextActionNudge, loadingNextAction };
};
