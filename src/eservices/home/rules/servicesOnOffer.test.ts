import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { Biller } from '@/contract/records/biller';
import type { WalletProvider } from '@/contract/records/eServiceProvider';
import type { EServicesStatus } from '@/eservices/state/eServicesDataSlice';
import { checkStatusAndFetchEServices } from './servicesOnOffer';

const offered = <Response>(response: Response) => ({ all_services: true, response });
const voucher = { biller_category_name: 'vouchers' } as Biller;
const all: EServicesStatus = {
  billers: { ...offered([voucher]), isBillersEnabled: false },
  wallets: offered([] as WalletProvider[]),
  digital: offered([]),
  merchants: { ...offered([]), is_merchant_enabled: true },
};
const flags = { [featureFlagKeys.MANAGE_STORE]: 'ACTIVE' };

test.each([
  ['only load and games before the services answer', {}, {}, false, ['Load', 'Gaming']],
  [
    'one tile for each service, load first',
    all,
    flags,
    false,
    ['Load', 'Bills', 'E-Wallet', 'Gaming', 'Online Shopping', 'WiFi', 'Zoda Book', 'Vouchers'],
  ],
  [
    'fewer tiles for a store that sells services first',
    all,
    {},
    true,
    ['Load', 'Bills', 'E-Wallet', 'Gaming', 'Vouchers'],
  ],
])('%s', (_, services, featureFlags, iseservFirstExperienceOrBrivo, names) => {
  const { allServicesData } = checkStatusAndFetchEServices({ services, featureFlags, iseservFirstExperienceOrBrivo });
  expect(allServicesData.map(({ serviceName }) => serviceName)).toEqual(names);
});
