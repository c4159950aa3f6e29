import { envConfig } from '@/core/settings/envConfig';
import { getHomeSections } from './homeSections';
import { logoNameOf, toLines } from './merchantLogo';
import { getNotActivatedContent } from './notActivatedContent';

const rework = { is_buy_rework_homescreen_enabled: true };
const eservices = { is_eservices_enabled: true };

test.each([
  [
    'a store that orders',
    'NORMAL',
    { FMCG: 'active', ORDERS: 'active' },
    {},
    'stories products payAtSuppliers services pay',
  ],
  ['one whose orders are blocked', 'NORMAL', { ORDERS: 'BLOCKED' }, {}, ''],
  ['one with the lists of its supplier', 'NORMAL', { ORDERS: 'ACTIVE' }, rework, 'lists services pay'],
  ['one that sells e-services alone', 'ESERV', { ORDERS: 'INACTIVE' }, {}, 'payAtSuppliers topUp services'],
  ['one of an unknown type that sells load', '', { ORDERS: 'ACTIVE', TELCO: 'ACTIVE' }, eservices, 'services'],
])('the home screen of %s', (_, storeType, statuses, flags, expected) => {
  jest.replaceProperty(envConfig, 'IS_SHOW_ESERV_AND_WALLET', false as never);
  const shown = getHomeSections({
    storeType,
    statuses: statuses as object,
    flags,
    isOrderingFlowEnabled: true,
    isNewStore: true,
  });
  const names = Object.entries(shown).flatMap(([name, value]) => (value ? (value === true ? name : value) : []));
  expect(names.join(' ')).toBe(expected);
});

test('names break into lines at hyphens, or else at spaces, and the names of logos are cleaned', () => {
  expect([toLines('Acme-North Trading'), toLines('Acme North Trading')]).toEqual([
    'Acme\nNorth Trading',
    'Acme\nNorth\nTrading',
  ]);
  expect(logoNameOf('https://pictures.example.com/a/acme logo (1).png')).toBe('acmelogo1.png');
});

test.each([
  [envConfig.DB_TELCO, 'TELCO'],
  [envConfig.DB_TELCO, 'GAMING'],
  [envConfig.DB_BILLERS, ''],
  [envConfig.DB_MERCHANTS, ''],
  ['PRODUCT_HOME_SCREEN', ''],
  ['LOAD_ACTIVITY', ''],
])("the message about a service that the store can't use (%s %s) has a reason and a way out", (type, category) => {
  const { subHeadingText, subHeadingText1, secondaryButtonText, mainButtonText } = getNotActivatedContent(
    type,
    category,
  );
  expect([subHeadingText || subHeadingText1, secondaryButtonText, mainButtonText].every(Boolean)).toBe(true);
});
