import { AVAILABLE_PROVIDERS, BANKS } from '@/contract/banks';
import type { BankPaymentOption, BankSource } from '@/contract/records/bank';
import type { TopUpBank } from '@/contract/records/topUp';
import { CALCULATE_ON, SERVICE_FEE_TYPES } from '@/contract/topUps';
import { inLanguage } from '../../settings';
import { slug } from '../catalog/slug';
import { atNewPrice } from '../newPrices';
import type { World } from '../world';

interface Bank {
  id: number;
  name: string;
  channel_code: string;
  /** False if accounts of this bank can't be linked or used now. */
  isOpen: boolean;
  isVisible: boolean;
}

const bank = (id: number, name: string, more: Partial<Bank> = {}): Bank => ({
  id,
  name,
  channel_code: `BA_${slug(name).split('-')[0]?.toUpperCase()}`,
  isOpen: true,
  isVisible: true,
  ...more,
});

/** All banks whose accounts stores can link. */
export const banks: readonly Bank[] = [
  bank(11, 'Tanglaw Bank'),
  bank(12, 'Silangan Savings'),
  bank(13, BANKS.CHINABANK),
  bank(14, 'Habagat Bank'),
  bank(15, 'Amihan Bank', { isOpen: false }),
  bank(16, 'Perlas Rural Bank', { isVisible: false }),
];

/** The id of a bank in the list of ways to pay. It is not the same as `id`. */
const sourceId = ({ id }: Bank) => 100 + id;

export const bankPaymentOptions = banks.map(
  (one): BankPaymentOption => ({
    is_enabled: one.isOpen,
    provider: { id: AVAILABLE_PROVIDERS.XENDIT, name: 'Bank links', type: 'bank', is_enabled: true },
    source: {
      id: sourceId(one),
      name: one.name,
      is_enabled: one.isOpen,
      category_id: 1,
      category: { id: 1, name: 'Bank' },
      image_source: `/pictures/initials/${slug(one.name)}`,
      min_amount: 100,
      max_amount: 50_000,
    },
  }),
);

export const bankSources = (world: World) =>
  banks.map((one, index): BankSource => {
    const steps = inLanguage(world, [
      `Paano i-link ang ${one.name}|1. Mag-log in sa page ng bangko.|2. Piliin ang account na gagamitin mo.|3. Pumayag na i-link ito. Puwede mo itong alisin kahit kailan.`,
      `How to link ${one.name}|1. Log in on your bank's page.|2. Choose the account that you want to use.|3. Agree to link it. You can remove it at any time.`,
    ]);
    return {
      id: one.id,
      channel_code: one.channel_code,
      instructions: steps,
      source_id: sourceId(one),
      is_visible: one.isVisible,
      display_order: index + 1,
    };
  });

/** All open banks offer top-ups, except the bank with the id 12. */
const topUpBanks = banks
  .filter(({ id, isOpen }) => isOpen && id !== 12)
  .map((one, index): TopUpBank => {
    const { source, provider } = bankPaymentOptions[banks.indexOf(one)] as BankPaymentOption;
    return {
      channel_code: one.channel_code,
      bank: { ...source, provider_id: provider.id, provider_bank_id: one.id },
      min_amount: 100,
      max_amount: 50_000,
      service_fee: 15,
      service_fee_type: SERVICE_FEE_TYPES.FIXED,
      calculate_on: index ? CALCULATE_ON.LT_MIN : CALCULATE_ON.NEVER,
      min_amount_for_fee: 1_000,
    };
  });

/** The banks from which a store can top up, with their current fees. */
export const topUpBanksOf = (world: World) =>
  topUpBanks.map((one) => atNewPrice(world, `bank-${one.bank.provider_bank_id}`, one));
