import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { links as cartLinks } from '@/cart/links';
import {
  followLink,
  goBack,
  markPlace,
  navigate,
  navigationRef,
  push,
  resetToApp,
  signedInContainer,
} from '@/core/navigation';
import { openPaymentAfterSheet } from '@/eservices/components/openPaymentAfterSheet';
import { DataContext } from '@/goods/state/dataContext';
import { RootNavigationContainer } from './RootNavigationContainer';
import { SignedInStack } from './SignedInStack';

/** Screens draw nothing here, because these tests check only which screen is open. */
jest.mock('./LazyScreen', () => ({ LazyScreen: () => null }));
jest.mock('./screenCode', () => ({ prepareWhenIdle: () => {} }));

// With real timers, the animation of a tab could end between two steps of a test.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });

interface State {
  type: string;
  index: number;
  routes: { name: string; state?: State }[];
}

/**
 * Names the open screens, such as "App Cart > OrderHome OrderPerMerchant". Here, `Cart` lies over `App`. Inside `Cart`,
 * `OrderPerMerchant` lies over `OrderHome`.
 */
const open = (state?: State): string => {
  if (!state) return '';
  const shown = state.routes[state.index]!;
  const level = state.type === 'tab' ? shown.name : state.routes.map(({ name }) => name).join(' ');
  return [level, open(shown.state)].filter(Boolean).join(' > ');
};

const isOpen = () => open(signedInContainer()?.getRootState() as State | undefined);
const params = () => signedInContainer()?.getCurrentRoute()?.params;
const go = (...moves: (() => void)[]) =>
  moves.reduce((before, move) => before.then(() => act(async () => move())), Promise.resolve());

const show = () =>
  render(
    <Provider store={store}>
      <RootNavigationContainer container={navigationRef}>
        <SignedInStack />
      </RootNavigationContainer>
    </Provider>,
  );

test('a call before the container is ready is dropped', async () => {
  navigate('Cart');
  show();
  expect(isOpen()).toBe('App > Products > ProductHome');
});

describe('navigate', () => {
  beforeEach(show);

  test.each([
    [
      'opens a covering stack at an inner route',
      [() => navigate('Cart', { screen: 'OrderHome' })],
      'App Cart > OrderHome',
    ],
    [
      'goes back to what is open instead of adding a copy, on every level',
      [
        () => navigate('Cart', { screen: 'OrderHome' }),
        () => navigate('OrderConfirm'),
        () => navigate('Product'),
        () => navigate('Cart', { screen: 'OrderHome' }),
      ],
      'App Cart > OrderHome',
    ],
    [
      'finds a route inside another tab, with its home below it',
      [() => navigate('Services'), () => navigate('Cart'), () => navigate('ProductCatalog')],
      'App > Products > ProductHome ProductCatalog',
    ],
    [
      'opens a route over the tabs, even if it is asked for as a tab',
      [() => navigate('App', { screen: 'CreditCardPayment' as never })],
      'App CreditCardPayment',
    ],
    [
      'opens a screen by itself when the store does not have its tab',
      [() => navigate('App', { screen: 'Activities', params: { screen: 'ActivitiesDashboard' } })],
      'App ActivitiesDashboard',
    ],
    ['adds a copy when pushed', [() => navigate('Product'), () => push('Product')], 'App Product Product'],
    ['resets to the tabs', [() => navigate('Cart'), () => resetToApp()], 'App > Products > ProductHome'],
    [
      'brings the tabs to the front for a link, and closes nothing',
      [
        () => navigate('Cart'),
        () => navigate('Product'),
        () => followLink(() => navigate('Services', { screen: 'EServicesHome' })),
      ],
      'Cart Product App > Services > EServicesHome',
    ],
    [
      'goes back from there to the covered screen',
      [() => navigate('Product'), () => followLink(() => navigate('Services', { screen: 'EServicesHome' })), goBack],
      'App Product',
    ],
    [
      'opens the carts for a link to them during an order, which stays open below',
      [
        () => DataContext.update({ fetchingMerchants: false }),
        () => navigate('Cart'),
        () => navigate('OrderDelivery'),
        () => followLink(() => cartLinks.navigateToOrderPerMerchant({})),
      ],
      'App Cart > OrderHome OrderDelivery OrderHome',
    ],
    [
      "does the same for a link to one supplier's cart",
      [
        () => navigate('Cart'),
        () => navigate('OrderPerMerchant', { merchantId: '2', merchantName: 'Dos' }),
        () => navigate('OrderDelivery'),
        () => followLink(() => navigate('Cart', { merchantId: '1', merchantName: 'Uno', id: '1' })),
      ],
      'App Cart > OrderHome OrderPerMerchant OrderDelivery OrderPerMerchant',
    ],
    [
      'goes back from such carts to the payment that they cover, and not through its order',
      [
        () => navigate('Cart'),
        () => navigate('OrderDelivery'),
        () => navigate('PaymentDetailsStack', { screen: 'PaymentDetails' }),
        () => followLink(() => navigate('Cart', { screen: 'OrderHome' })),
        goBack,
      ],
      'App Cart PaymentDetailsStack > PaymentDetails',
    ],
    [
      'keeps a form open when a link opens the book below it, even if that first asks for the contacts',
      [
        () => navigate('SukiCredit'),
        () => navigate('AddTransaction', {} as never),
        async () => {
          const goOn = followLink(markPlace);
          await null;
          goOn(() => navigate('SukiCredit'));
        },
      ],
      'App AddTransaction SukiCredit',
    ],
    [
      'opens a new screen after a link, because the covered one may be for another supplier',
      [
        () => navigate('Cart'),
        () => navigate('OrderConfirm', { merchantId: '1' }),
        () => navigate('OrderDelivery', { merchantId: '1' }),
        () => followLink(() => navigate('Cart', { screen: 'OrderHome' })),
        () => navigate('OrderConfirm', { merchantId: '2' }),
      ],
      'App Cart > OrderHome OrderHome OrderConfirm',
    ],
    [
      'does the same over the tabs',
      [
        () => navigate('SukiCredit'),
        () => navigate('TransactionHistory', {} as never),
        () => navigate('AddTransaction', {} as never),
        () => followLink(() => navigate('SukiCredit')),
        () => navigate('TransactionHistory', {} as never),
      ],
      'App SukiCredit TransactionHistory',
    ],
    [
      'does nothing if the owner has opened another screen meanwhile',
      [
        async () => {
          const goOn = markPlace();
          navigate('Product');
          await null;
          goOn(() => navigate('Cart'));
        },
      ],
      'App Product',
    ],
    [
      'opens no payment if a link has opened another screen since the owner confirmed the sale',
      [
        async () => {
          const opened = openPaymentAfterSheet();
          followLink(() => navigate('Product'));
          jest.runOnlyPendingTimers();
          await opened;
        },
      ],
      'App Product',
    ],
    [
      'keeps below the tabs only the screens that the last link has covered',
      [
        () => navigate('Cart'),
        () => followLink(() => navigate('Account')),
        () => navigate('Product'),
        () => followLink(() => navigate('Account')),
        () => followLink(() => navigate('Products')),
      ],
      'Product App > Products > ProductHome',
    ],
    [
      'opens a new screen from the tabs if the same one is covered',
      [() => navigate('Cart'), () => followLink(() => navigate('Account')), () => navigate('Cart')],
      'App Cart > OrderHome',
    ],
    ['goes back', [() => navigate('Cart'), () => navigate('Product'), goBack], 'App Cart > OrderHome'],
  ])('%s', async (_what, moves, expected) => {
    await go(...moves);
    expect(isOpen()).toBe(expected);
  });

  test('a stack begins where its own parameters say, and passes them on', async () => {
    await go(() => navigate('BillersStack', { initialRouteName: 'BillsPayment', biller: 'water' }));
    expect(isOpen()).toBe('App BillersStack > BillsPayment');
    expect(params()).toEqual({ initialRouteName: 'BillsPayment', biller: 'water' });
  });

  test("the cart opens one merchant's cart once for each request", async () => {
    const merchant = { merchantId: '7', merchantName: 'Kanto' };
    await go(() => navigate('Cart', { ...merchant, id: '1' }));
    expect(isOpen()).toBe('App Cart > OrderHome OrderPerMerchant');
    expect(params()).toEqual(merchant);
    await go(goBack, () => navigate('Cart', { ...merchant, id: '1' }));
    expect(isOpen()).toBe('App Cart > OrderHome');
    await go(() => navigate('Cart', { ...merchant, id: '2' }));
    expect(isOpen()).toBe('App Cart > OrderHome OrderPerMerchant');
  });
});
