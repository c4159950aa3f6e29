import type { ClubCoupon, RedemptionLimit } from '@/contract/records/club';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';

export const GET_SUKI = `
  query getSuki($mobile_number: String!) { get_suki(mobile_number: $mobile_number) { id } }
`;

export const LIST_COUPONS = `
  query listCoupons($suki_id: String!) {
    list_coupons(suki_id: $suki_id) { id name status code rebate_amount suki_title thumbnail end_at }
  }
`;

export const SUKI_REDEMPTION_LIMIT_STATUS = `
  query getSukiRedemptionLimitStatus($mobile_number: String!) {
    response: get_suki_promo_status(mobile_number: $mobile_number) {
      isLimitReached: is_limit_reached
      remainingLimit: remaining_limit
    }
  }
`;

/**
 * Checks the passcode of a customer. The app doesn't use this check, because the owner redeems coupons without a
 * passcode.
 * @public
 */
export const VERIFY_SUKI_PASSCODE = `
  mutation verifySukiPasscode($mobile_number: String!, $passcode: String!) {
    verify_suki_passcode(mobile_number: $mobile_number, passcode: $passcode) { id }
  }
`;

/** Loads the coupons that a customer can get, or nothing if the club doesn't know the number. */
export const lookUpCustomer = async (mobile_number: string) => {
  const { get_suki } = await runOperation<{ get_suki?: { id?: string } | null }>({
    query: GET_SUKI,
    location: 'GET_SUKI',
    variables: { mobile_number },
  });
  if (!get_suki?.id) return undefined;
  const [{ list_coupons }, limit] = await Promise.all([
    runOperation<{ list_coupons?: ClubCoupon[] | null }>({
      query: LIST_COUPONS,
      location: 'LIST_COUPONS',
      variables: { suki_id: get_suki.id },
    }),
    runOperation<{ response?: RedemptionLimit | null }>({
      query: SUKI_REDEMPTION_LIMIT_STATUS,
      location: 'SUKI_REDEMPTION_LIMIT_STATUS',
      variables: { mobile_number },
    }).catch(noneIfRefused),
  ]);
  return { vouchers: list_coupons ?? [], sukiRedemptionLimitStatus: limit?.response ?? undefined };
};
