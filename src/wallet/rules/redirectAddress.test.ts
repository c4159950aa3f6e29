import { envConfig } from '@/core/settings/envConfig';
import { getPathParamsFromStringURL } from './redirectAddress';

const base = envConfig.WALLETS_TOPUP_API_BASE_URL;

test.each([
  [`${base}v1/done?pm_req_id=7&mobile_no=1`, 'v1/done', { pm_req_id: '7', mobile_no: '9171234567', reference_no: 0 }],
  [
    `${base}v1/done? id=1&id=2=3&flag`,
    'v1/done',
    { id: '2', flag: undefined, mobile_no: '9171234567', reference_no: 0 },
  ],
  ['', '', { mobile_no: '9171234567', reference_no: 0 }],
])('%s', (url, path, requiredParams) => {
  expect(getPathParamsFromStringURL(url, '9171234567', '')).toEqual({ path, requiredParams });
});
