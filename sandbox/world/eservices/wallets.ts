import { DynamicViewType, FormFieldType } from '@/contract/eServices';
import type { WalletProvider } from '@/contract/records/eServiceProvider';
import type { FormField } from '@/contract/records/form';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../catalog/slug';
import type { Store } from '../store';
import type { World } from '../world';

/** The first three are different accounts of the same e-wallet. `least` and `most` are the limits for a cash-in. */
const seeds: [name: string, description: Words, least: number, most: number][] = [
  ['Pitaka', ['Dumarating agad', 'Arrives at once'], 50, 10_000],
  ['Pitaka Negosyo', ['Para sa mga tindahan', 'For stores'], 500, 50_000],
  ['Pitaka Padala', ['Para sa nasa ibang bansa', 'For customers abroad'], 100, 5_000],
  ['Kaban', ['Dumarating agad', 'Arrives at once'], 50, 10_000],
];

/** The id of a wallet in which money takes some time to arrive. */
export const slowWallet = '3';

const formOf = (world: World) => {
  const number = inLanguage(world, ['Mobile number ng customer', 'Customer’s mobile number']);
  const amount = inLanguage(world, ['Halaga', 'Amount']);
  const views: FormField[] = [
    {
      key: FormFieldType.TO_ACCOUNT_ID,
      type: DynamicViewType.Phone,
      label: number,
      required: true,
      for_same_number_validation: true,
    },
    { key: FormFieldType.AMOUNT, type: DynamicViewType.Number, label: amount, required: true },
  ];
  return JSON.stringify({ views });
};

/** The e-wallets for which a store can take its customers' cash. */
export const walletsOf = (world: World, { services }: Store): WalletProvider[] =>
  seeds.map(([name, description, min_amount, max_amount], index) => ({
    wallet_id: String(index + 1),
    name,
    header: name,
    description: inLanguage(world, description),
    provider_priority: index + 1,
    is_active: true,
    is_enabled: services.WALLETS !== 'INACTIVE',
    is_blocked: services.WALLETS === 'BLOCKED',
    min_amount,
    max_amount,
    image_url: `/pictures/providers/${slug(name.split(' ')[0] ?? name)}.svg`,
    form_fields: formOf(world),
  }));
