import type { NextActionNudgeVariables } from '@/contract/records/marketingTool';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { outcomeTexts as texts } from '@/eservices/outcomeTexts';

type Texts = Partial<Record<string, string>>;

/**
 * The texts and links of the e-wallet banner on the home of the services. They come from a campaign. If there is no
 * campaign, the app uses its own texts.
 */
export const getWelcomeBannerData = ({
  other_variables: variables,
}: {
  other_variables?: NextActionNudgeVariables;
} = {}): Texts => {
  if (isEmpty(variables) || !variables) {
    return {
      subHeader: texts.GET_CASH_BACK,
      desciption: texts.TOP_UP_YOUR_WALLET,
      cta1: appStrings.TOP_UP,
      cta2: appStrings.LEARN_MORE,
      redirectionLink1: '',
      redirectionlink2: '',
    };
  }
  const body = parseJSONObjectString<Texts>(variables.next_action_nudge_body_text);
  const buttons = parseJSONObjectString<Texts>(variables.next_action_nudge_default_cta_text);
  const links = parseJSONObjectString<Texts>(variables.next_action_nudge_redirection_link);
  return {
    subHeader: body.subHeader,
    desciption: body.description,
    cta1: buttons.cta1,
    cta2: buttons.cta2,
    redirectionLink1: links.redirectionLink1,
    redirectionlink2: links.redirectionLink2,
  };
};
