import { generateFBEventRequiredParams, postFbEvent } from '@/analytics/destinations/facebook';
import { check_out } from '@/analytics/events/cart';
import { enter_remittance_fields } from '@/analytics/events/eservices';
import { useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { RemittanceFieldView } from '@/contract/records/remittance';
import { toNumber } from '@/core/values/numbers';
import { amountOf, fieldsLeftBlank, type Remittance } from '@/eservices/remittance/rules/groups';

// Events must never contain what customers have entered. They only name the fields.

/** Reports that all groups are filled in and the owner continues. */
export const reportCheckout = (remittance: Remittance) => {
  const { partner, flow, inputData } = remittance;
  const parameters = {
    use_case: useCases.PeraPadala,
    flow,
    provider: partner.long_name,
    fields_left_blank: fieldsLeftBlank(remittance),
    current_screen_name: screenNames.RemittanceDetailsActivity,
  };
  check_out({ parameters });
  postFbEvent('fb_mobile_add_to_cart', {
    ...parameters,
    ...generateFBEventRequiredParams({ fbContent: [{ id: partner.id, quantity: 1 }], fbContentIDs: [partner.id] }),
    _valueToSum: toNumber(amountOf(inputData)?.value),
  });
};

/** Reports that a form was saved. */
export const logEnterRemittanceFieldsEvent = (
  { flow, group_title, title }: Remittance,
  screenName: string,
  fields: readonly RemittanceFieldView[],
) =>
  enter_remittance_fields({
    parameters: {
      flow,
      group_title,
      subgroup_title: title,
      current_screen_name: screenName,
      params: fields.flatMap(({ key, value }) => (value ? [key] : [])).join(';'),
    },
  });
