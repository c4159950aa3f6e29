import { act, render } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { defaultDark } from '@/ui/theme/palettes/defaultDark';
import { illustrationNames } from './illustrationNames';
import { ZTIcons } from './ZTIcons';

const draw = async (props: object) => {
  const view = render(<ZTIcons {...props} />);
  await act(() => new Promise<void>((arrived) => setImmediate(arrived)));
  return JSON.stringify(view.toJSON());
};

let mockIsOffline = true;
jest.mock('./ZTClub', () => {
  if (mockIsOffline) throw new Error('No network');
  return jest.requireActual('./ZTClub');
});

test('a drawing whose code failed to load appears once it loads', async () => {
  jest.useFakeTimers();
  const view = render(<ZTIcons icon={illustrationNames.CLUB} />);
  const wait = () => act(() => jest.advanceTimersByTimeAsync(5000));
  await wait();
  expect(JSON.stringify(view.toJSON())).not.toContain('RNSVG');
  mockIsOffline = false;
  await wait();
  expect(JSON.stringify(view.toJSON())).toContain('RNSVG');
  jest.useRealTimers();
});

// These tests check the empty space that is shown until a drawing has loaded. They must run before the tests below,
// because those load the same drawings. A loaded drawing appears at once, without the empty space.
test.each([
  ['as large as asked', 'IN_APP_ALERT', { width: 50, height: 40 }],
  ['as large as it always is', 'SHOP_QUESTION', { width: 56, height: 58 }],
] as const)('the space of a drawing is there before it, %s', async (_, name, expected) => {
  const { UNSAFE_getByType } = render(
    <ZTIcons icon={illustrationNames[name]} width={50} height={40} iconStyle={{ marginBottom: 3 }} />,
  );
  expect(StyleSheet.flatten(UNSAFE_getByType(View).props.style)).toEqual({ ...expected, marginBottom: 3 });
  await act(async () => {});
});

test('every name has a drawing, except the one for supplier logos, and other names have none', async () => {
  const empty: string[] = [];
  for (const [name, icon] of Object.entries(illustrationNames)) {
    if (!(await draw({ icon })).includes('RNSVG')) empty.push(name);
  }
  expect(empty).toEqual(['SUPPLIER_LOGO']);
  expect([await draw({}), await draw({ icon: 'ZT_COIN' })]).toEqual(['null', 'null']);
});

test('the marks that can change their colour get the given one', async () => {
  const { brivoPrimary } = defaultDark;
  const inTheme = await draw({ icon: illustrationNames.BRIVO });
  expect(await draw({ icon: illustrationNames.BRIVO, color: '#123456' })).toBe(inTheme);
  expect(await draw({ icon: illustrationNames.BRIVO_FILL })).toBe(inTheme);
  const filled = await draw({ icon: illustrationNames.BRIVO_FILL, color: '#123456' });
  expect(filled).not.toBe(inTheme);
  expect(filled).not.toContain(String(Number.parseInt(`ff${brivoPrimary.slice(1)}`, 16)));
});
