import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { RootNavigationContainer } from '@/app/navigation/RootNavigationContainer';
import { SignedInStack } from '@/app/navigation/SignedInStack';
import { store } from '@/app/store';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { redirect } from '@/core/links';
import { navigate, navigationRef, signedInContainer } from '@/core/navigation';
import { sessionOperations } from '@/core/session';
import { saveTokens } from '@/core/session/tokens';
import { inAppLinkHolder, inAppLinkSlice, type RedirectionRule } from '@/core/state/inAppLinkSlice';
import { dispatch, read } from '@/core/state/store';
import { DataContext } from '@/goods/state/dataContext';
import { getLaunchLink, onLink } from '@/platform/links/links';
import { notePayment } from '@/services/payments/paymentsOut';
import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { navigateToQrphEducation } from '@/wallet/links';
import { LinkListener } from './LinkListener';
import { runWaitingOpen } from './whenFrameReady';

/** Leaves out the code of all screens, because these tests check only which screen is open. */
jest.mock('@/app/navigation/plans', () => ({ ...jest.requireActual('@/app/navigation/plans'), screens: {} }));
jest.mock('@/platform/links/links', () => ({ getLaunchLink: jest.fn(), onLink: jest.fn() }));
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));

const home = 'ProductHome';
let launchLink: string | null;
let openFromOutside: (link: string) => void;

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  launchLink = null;
  jest.restoreAllMocks();
  jest.mocked(getLaunchLink).mockImplementation(async () => launchLink);
  jest.mocked(onLink).mockImplementation((listener) => {
    openFromOutside = listener;
    return () => {};
  });
});

const settle = () => act(async () => {});
const App = ({ isSignedIn }: { isSignedIn: boolean }) => (
  <Provider store={store}>
    <LinkListener />
    {isSignedIn && (
      <RootNavigationContainer container={navigationRef} onReadyNavigation={runWaitingOpen}>
        <SignedInStack />
      </RootNavigationContainer>
    )}
  </Provider>
);
const start = async (isSignedIn = true) => {
  const app = render(<App isSignedIn={isSignedIn} />);
  await settle();
  return { signIn: () => act(async () => app.rerender(<App isSignedIn />)) };
};
const route = () => signedInContainer()?.getCurrentRoute();
const shown = () => route()?.name;

const outside = (path: string) => `storeline://open/${path}`;
const elsewhere = outside('contact_us');

describe('a link from outside', () => {
  test.each([
    [
      'names a service with hyphens',
      'services-wallet?id=7',
      'EServicesHome',
      { data: { eServiceType: 'wallets', id: '7' } },
    ],
    ['names a place', 'chat?id=12', 'Chat', { id: '12' }],
    ['names nothing that is known', 'seven-am-deals', home, {}],
    ['names what every record has', 'constructor', home, {}],
    ['names nothing at all', '', home, {}],
  ])('that %s opens the right screen, or else the home', async (_, path, name, params) => {
    await start();
    await act(async () => openFromOutside(elsewhere));
    expect(shown()).toBe('ContactUs');
    await act(async () => openFromOutside(outside(path)));
    expect(route()).toMatchObject({ name, params });
  });

  test('does nothing if the owner has opened another screen before it could be followed', async () => {
    await start();
    await act(async () => {
      openFromOutside(outside('rewards'));
      navigate('ContactUs');
    });
    expect(shown()).toBe('ContactUs');
  });

  test.each([
    ['goes elsewhere', () => navigate('ContactUs'), 'ContactUs'],
    ['pays', () => sessionOperations.learn({ isPaying: true }), 'OrderConfirm'],
    ['waits', () => {}, 'OrderPerMerchant'],
  ])('to a supplier that is still loading opens the right screen if the owner %s', async (_, go, name) => {
    DataContext.update({ merchants: [], fetchingMerchants: true });
    await start();
    await act(async () => navigate('Cart', { screen: 'OrderConfirm' }));
    await act(async () => openFromOutside(outside('cart?merchant_id=1')));
    await act(async () => go());
    await act(async () => DataContext.update({ merchants: [{ id: '1', name: 'Kanto' }], fetchingMerchants: false }));
    expect(shown()).toBe(name);
    sessionOperations.learn({ isPaying: false });
  });

  test('that is no address changes nothing', async () => {
    await start();
    await act(async () => openFromOutside(elsewhere));
    await act(async () => openFromOutside('no address'));
    expect(shown()).toBe('ContactUs');
  });

  test('that starts the app waits for the sign-in, and is followed once', async () => {
    launchLink = elsewhere;
    const { signIn } = await start(false);
    await signIn();
    expect(shown()).toBe('ContactUs');
    await act(async () => openFromOutside(outside('rewards')));
    await act(async () => openFromOutside(outside('rewards')));
    expect(shown()).toBe('MyRewards');
    await act(async () => signedInContainer()?.goBack());
    expect(shown()).toBe('ContactUs');
    // A later tap on the same link opens it again.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
    await act(async () => openFromOutside(outside('rewards')));
    expect(shown()).toBe('MyRewards');
  });

  test('to the own domain opens the place that it was shared for, each time, and later events name it', async () => {
    const link = 'https://go.storeline.example/product?id=55&campaign=may';
    launchLink = link;
    await start();
    expect(route()).toMatchObject({ name: 'Product', params: { productTemplateId: '55' } });
    expect(keyValueStore.getJSONObject(storageKeys.DEEPLINK_DATA)).toEqual({ id: '55', campaign: 'may' });
    expect(keyValueStore.get(storageKeys.BRANCH_LINK_LAST_CLICKED)).toBeGreaterThan(0);
    await act(async () => signedInContainer()?.goBack());
    await act(async () => openFromOutside(link));
    expect(shown()).toBe('Product');
  });

  test('to verify the account opens the page of the identity service with the sign-in', async () => {
    saveTokens({ accessToken: 'secret' });
    fakeBackEnd(() => ({ body: { success: true }, headers: { 'set-cookie': 'session=1; Path=/' } }));
    await start();
    await act(async () => openFromOutside(outside('verify_account')));
    expect(route()).toMatchObject({
      name: 'OpenHyperLinkInApp',
      params: {
        urlToNavigate: expect.stringMatching(/identity\/verification\?token=secret$/),
        httpHeader: { Cookie: 'session=1' },
      },
    });
  });
});

describe('a rule in the state', () => {
  const leave = (...rules: RedirectionRule[]) =>
    act(async () => {
      for (const redirectionRule of rules) dispatch(inAppLinkHolder({ redirectionRule }));
    });

  test.each([
    ['of a push message runs', [{ from: 'pns', title: 'rewards' }], 'MyRewards'],
    [
      'that another has followed is forgotten',
      [
        { from: 'pns', title: 'rewards' },
        { from: 'pns', title: 'chat' },
      ],
      'Chat',
    ],
    ['from elsewhere is dropped', [{ from: 'inbox', title: 'rewards' }], home],
    ['without a known command is dropped', [{ from: 'pns', title: 'toString' }], home],
  ])('%s', async (_, rules, name) => {
    await start();
    await leave(...rules);
    expect(shown()).toBe(name);
    expect(read(inAppLinkSlice.selectors.redirectionRule)).toEqual({});
  });

  test('waits for the signed-in screens', async () => {
    const { signIn } = await start(false);
    await leave({ from: 'pns', title: 'rewards' });
    await signIn();
    expect(shown()).toBe('MyRewards');
  });

  describe('that comes during a payment waits', () => {
    const pass = () => act(async () => jest.advanceTimersByTime(1000));

    test('until the owner has read the result', async () => {
      await start();
      const end = notePayment();
      await leave({ from: 'pns', title: 'rewards' });
      await pass();
      expect(shown()).toBe(home);
      // The payment ends while the home is open, and its result opens a moment later. The link waits for both.
      await act(async () => end());
      await act(async () => navigate('Cart', { screen: 'OrderSuccess', params: {} }));
      await pass();
      expect(shown()).toBe('OrderSuccess');
      await act(async () => navigate('Products', { screen: 'ProductHome' }));
      await pass();
      expect(shown()).toBe('MyRewards');
    });

    test('no longer than the payment, if no screen shows the result', async () => {
      await start();
      const end = notePayment();
      await leave({ from: 'pns', title: 'rewards' });
      end();
      await pass();
      expect(shown()).toBe('MyRewards');
    });

    test('for no payment of an owner who has signed out', async () => {
      notePayment();
      sessionOperations.signOut();
      await start();
      await leave({ from: 'pns', title: 'rewards' });
      expect(shown()).toBe('MyRewards');
    });
  });
});

describe('redirect', () => {
  const follow = (redirect_to: string, options = {}) => act(async () => redirect({ ...options, redirect_to }));
  const own = 'https://go.storeline.example';

  test.each([
    ['the screen goes before the path', `${own}/rewards?screen=contact-us`, 'ContactUs', {}],
    ['a screen without a command gives way to the path', `${own}/rewards?screen=Nowhere`, 'MyRewards', {}],
    ['an own link without a command opens nothing', `${own}/nowhere`, home, {}],
    [
      'an own link may be inside another link',
      `https://ad.example/product?id=9&from=${own}`,
      'Product',
      { productTemplateId: '9' },
    ],
    [
      'a category counts before a product',
      `${own}/app_link?category_id=12&product=55`,
      'ProductShelfUI',
      { categoryId: '12' },
    ],
    ['no id counts as none', `${own}/app-link?category_id=0&product=55`, 'Product', { productTemplateId: '55' }],
  ])('%s', async (_, link, name, params) => {
    await start();
    await follow(link);
    expect(route()).toMatchObject({ name, params });
  });

  test('other data of a link fills in the parameters that it lacks', async () => {
    await start();
    await follow(`${own}/chat?id=`, { id: 5 });
    expect(route()).toMatchObject({ name: 'Chat', params: { id: '5' } });
  });

  test('an outside page gets its own address, and no data of the account', async () => {
    saveTokens({ accessToken: 'secret' });
    await start();
    await follow('https://shop.example/?a=1', { httpHeader: { a: 'b' }, isAuthenticateWebformWithJWT: true });
    expect(route()).toMatchObject({ name: 'OpenHyperLinkInApp' });
    expect(route()?.params).toEqual({ urlToNavigate: 'https://shop.example/?a=1', showHeader: true, headerText: '' });
  });

  test('a screen that opens from a game replaces the game', async () => {
    await start();
    await follow('https://games.example/coins');
    await act(async () => navigateToQrphEducation());
    expect(
      signedInContainer()
        ?.getRootState()
        ?.routes.map(({ name }) => name),
    ).toEqual(['App', 'AcceptQRPayments']);
  });

  test.each([
    [true, 'https://m.me/storeline'],
    [false, 'https://play.google.com/store/apps/details?id=com.facebook.orca'],
  ])('a chat opens in its own app, or else in the store (%s)', async (hasApp, opened) => {
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasApp);
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    await start();
    await follow('https://m.me/storeline');
    expect(openURL).toHaveBeenLastCalledWith(opened);
    expect(shown()).toBe(home);
  });
});
