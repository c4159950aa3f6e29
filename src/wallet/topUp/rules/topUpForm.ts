import type { AccountInfo, LinkedBankAccount } from '@/contract/records/bank';
import type { StoredTopUpCategory, TopUpBank, TopUpOption } from '@/contract/records/topUp';
import { TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { parseJSONObjectString } from '@/core/values/json';
import { removeAmountFormat } from '@/core/values/money';
import { getBankAccountNumberWithAstericks, getBankNameWithAccountType } from '@/wallet/rules/bankAccounts';
import { getTopUpRequestData } from '@/wallet/rules/getTopUpRequestData';
import { getErrorMessages, getServiceFeeBasedOnChargingType } from '@/wallet/rules/topUpFees';
import { getTopUpOptions } from '@/wallet/rules/topUpOptions';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

/** How the owner pays for the top-up: by an option of the list, or from a linked bank account. */
interface TopUpWay {
  provider?: TopUpOption;
  bankInfo?: TopUpOption | TopUpBank;
  bankDetails?: LinkedBankAccount;
  fromMainScreen?: boolean;
  isEwallets?: boolean;
  isOneTimeOption?: boolean;
}

interface Offered {
  topUpList: readonly StoredTopUpCategory[];
  banks?: readonly TopUpBank[];
}

/**
 * Updates the fees and limits of the chosen way to top up. If the service no longer offers this way, the old fees and
 * limits stay.
 */
export const withCurrentTerms = <W extends TopUpWay>(way: W, { topUpList, banks }: Offered): W => {
  const { provider, bankInfo } = way;
  if (!provider) {
    const bank = banks?.find(({ channel_code }) => channel_code === (bankInfo as TopUpBank | undefined)?.channel_code);
    const { name, provider_id, provider_bank_id } = termsOf(way).bank ?? {};
    return bank ? { ...way, bankInfo: { ...bank, bank: { name, provider_id, provider_bank_id, ...bank.bank } } } : way;
  }
  const isSame = ({ heading, provider_source_id }: TopUpOption) =>
    heading === provider.heading && [undefined, provider_source_id].includes(provider.provider_source_id);
  const listed = getTopUpOptions(topUpList, provider.category_id).find(isSame);
  return listed ? { ...way, provider: listed, bankInfo: listed } : way;
};

type Terms = Partial<TopUpOption> & Partial<Pick<TopUpBank, 'bank'>>;

/** The fees and limits of a way to top up. For a linked account, some of them can be in the record `bank`. */
export const termsOf = ({ provider, bankInfo }: TopUpWay): Terms =>
  provider ?? { ...(bankInfo as Terms | undefined)?.bank, ...bankInfo };

const rechargeTypeOf = ({ fromMainScreen, isOneTimeOption, isEwallets }: TopUpWay) => {
  if (fromMainScreen) return TOPUP_RECHARGE_TYPE.GCASH_TOPUP;
  if (isOneTimeOption) return TOPUP_RECHARGE_TYPE.ONE_TIME_PAYMENT;
  return isEwallets ? TOPUP_RECHARGE_TYPE.COINS_PH : TOPUP_RECHARGE_TYPE.ONLINE_BANK_TRANSFER;
};

/**
 * The names of the way to top up. For a linked account, `account` is a text such as "Tanglaw Bank Savings", and
 * `method` is "Tanglaw Bank Savings (******1234)".
 */
export const namesOf = (way: TopUpWay) => {
  const { heading = '', bank } = termsOf(way);
  if (way.provider) return { name: heading, account: '', method: heading };
  const info = parseJSONObjectString<AccountInfo>(way.bankDetails?.account_info);
  const name = bank?.name ?? heading;
  const account = getBankNameWithAccountType(name, info);
  return { name, account, method: `${account} (${getBankAccountNumberWithAstericks(info) || texts.ACCOUNT})` };
};

/** The fee for an amount, and whether the amount is allowed. */
export const judgeAmount = (way: TopUpWay, amount: string) => {
  const { calculate_on, service_fee, service_fee_type, min_amount, max_amount, min_amount_for_fee } = termsOf(way);
  return {
    ...getErrorMessages({
      calculate_on,
      amount,
      minAmount: min_amount,
      maxAmount: max_amount,
      minFee: min_amount_for_fee,
    }),
    fee: getServiceFeeBasedOnChargingType({
      calculate_on,
      amount,
      minAmountForFee: min_amount_for_fee,
      serviceFee: service_fee,
      serviceFeeType: service_fee_type,
    }),
  };
};

export const topUpRequestOf = (way: TopUpWay, amount: string) => {
  const { provider_source_id, bank } = termsOf(way);
  return getTopUpRequestData({
    requestedAmount: removeAmountFormat(amount),
    serviceFee: judgeAmount(way, amount).fee,
    type: rechargeTypeOf(way),
    extraInfo: way.provider
      ? { provider_source_id, provider_id: provider_source_id }
      : {
          provider_id: bank?.provider_id,
          provider_bank_id: bank?.provider_bank_id,
          bank_account_id: way.bankDetails?.id,
        },
  }).data;
};
