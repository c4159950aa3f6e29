import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppState, type AppStateStatus, Modal, ScrollView } from 'react-native';
import { popUpNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { connectSlots } from '@/core/slots';
import { AcceptQRModal } from './AcceptQRModal';
import { CartRemoveItemModal } from './CartRemoveItemModal';
import { CashoutQRPhModal } from './CashoutQRPhModal';
import { ComingSoonModal } from './ComingSoonModal';
import { ContinueToMessengerModal } from './ContinueToMessengerModal';
import { InvoiceUnavailableModal } from './InvoiceUnavailableModal';
import { LinkedBankStatusModal } from './LinkedBankStatusModal';
import { NoNetworkModal } from './NoNetworkModal';
import { NoPhotoAccessModal } from './NoPhotoAccessModal';
import { NotQualifiedModal } from './NotQualifiedModal';
import { PasensyaOOSModal } from './PasensyaOOSModal';
import { ProcessingQRModal } from './ProcessingQRModal';
import { SevenAmDealsEndedModal } from './SevenAmDealsEndedModal';
import { UserAuthErrorModal } from './UserAuthErrorModal';

/** Everything that happened, in order: events with their parameters, and the names of called functions. */
const log: unknown[] = [];
const call = (name: string) => () => void log.push(name);

jest.mock('@/analytics/sendEvent', () => ({
  leanplumTrackEvent: ({ eventName, parameters }: { eventName: string; parameters: object }) =>
    log.push([eventName, parameters]),
}));
jest.mock('@/analytics/destinations/facebook', () => ({ postFbEvent: jest.fn(), fbStandardEvents: {} }));
jest.mock('@/analytics/screenHistory', () => ({ screenHistory: () => ({ currentScreen: 'Cart' }) }));
jest.mock('@/ui/illustrations/ZTIcons', () => ({ ZTIcons: () => null }));
jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));

const ignore = () => {};
const press = (words: string) => userEvent.press(screen.getByText(words));
const goBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose?.());
const pressBeside = () => {
  const overlay = screen.queryByTestId('modal-overlay');
  if (overlay) fireEvent.press(overlay);
};
beforeEach(() => {
  log.length = 0;
});

const kape = { id: '1', trade_name: '', display_name: 'Kapehan', format: 'packs of 30' };
const notice = { isVisible: true, title: 'Teka', message: 'Hindi pa', screenName: 'Home' };

test.each<[string, ReactElement, string, unknown[]]>([
  [
    'PasensyaOOSModal asks for a message',
    <PasensyaOOSModal
      key=""
      visible
      productId="7"
      subscribeProduct={(flag, id) => log.push([flag, id])}
      onCloseModal={ignore}
    />,
    'I-message ako',
    [
      ['view_popup', { popup_name: 'PasensyaNaTovraniPopUp', product_id: '7', current_screen_name: 'Cart' }],
      ['click_popup_button', { 'Button Name': 'Notify me button', product_id: '7', current_screen_name: '' }],
      ['close_popup', { 'popUp Name': 'PasensyaNaTovraniPopUp', current_screen_name: '' }],
      [true, '7'],
    ],
  ],
  [
    'PasensyaOOSModal is closed',
    <PasensyaOOSModal key="" visible screenName="Home" onCloseModal={call('onCloseModal')} />,
    'Isara',
    [
      ['view_popup', { popup_name: 'PasensyaNaTovraniPopUp', product_id: '', current_screen_name: 'Home' }],
      ['click_popup_button', { 'button Name': 'Dismiss button', current_screen_name: 'Home' }],
      ['close_popup', { 'popUp Name': 'PasensyaNaTovraniPopUp', current_screen_name: 'Home' }],
      'onCloseModal',
    ],
  ],
  [
    'NotQualifiedModal',
    <NotQualifiedModal
      key=""
      {...notice}
      popupName="QR"
      handlePrimaryButton={call('handlePrimaryButton')}
      handleSecondaryButton={ignore}
    />,
    'Alamin pa',
    [
      ['view_popup', { popup_name: 'QR' }],
      ['click_popup_button', { button_name: 'Alamin pa', popup_name: 'QR', current_screen_name: 'Home' }],
      'handlePrimaryButton',
    ],
  ],
  [
    'NoPhotoAccessModal',
    <NoPhotoAccessModal key="" {...notice} handleSecondaryButton={call('handleSecondaryButton')} />,
    'Isara',
    [
      ['view_popup', { popup_name: 'NoPhotoAccess', current_screen_name: 'Home' }],
      ['click_popup_button', { button_name: 'Isara', popup_name: 'NoPhotoAccess', current_screen_name: 'Home' }],
      'handleSecondaryButton',
    ],
  ],
  [
    'CartRemoveItemModal',
    <CartRemoveItemModal
      key=""
      cartProduct={{ quantity: 0, productInfo: kape }}
      onConfirmRemove={call('onConfirmRemove')}
      currentScreenName="Cart"
    />,
    'Tanggalin ang item',
    [
      ['view_popup', { 'Popup Name': popUpNames.RemoveItemPopup, current_screen_name: 'Cart' }],
      'onConfirmRemove',
      [
        'click_popup_button',
        { popup_name: popUpNames.RemoveItemPopup, button_name: 'Remove item', current_screen_name: 'Cart' },
      ],
    ],
  ],
  [
    'CashoutQRPhModal',
    <CashoutQRPhModal
      key=""
      isVisible
      title="Cash out"
      descriptions={[{ number: 1, text: 'Pindutin' }]}
      primaryButtonText="Tuloy"
      screenName="QR"
      onClose={call('onClose')}
    />,
    'Tuloy',
    [
      ['view_popup', { popup_name: 'QRPH_CASHOUT', current_screen_name: 'QR' }],
      ['click_button', { button_name: 'Qrph cashout continue', current_screen_name: 'QR' }],
      'onClose',
    ],
  ],
])('%s: what is reported, and when', async (_, modal, words, expected) => {
  render(modal);
  await press(words);
  expect(log).toEqual(expected);
});

test('a sign-in error reports that it opens and closes only if it has a name', async () => {
  const error = (name: string) => (
    <UserAuthErrorModal
      popUpName={name}
      showPrimaryBtn
      primaryBtnText="Ulit"
      onPressPrimary={call('onPressPrimary')}
      onClose={ignore}
    />
  );
  render(error('Mali')).unmount();
  const named = { popup_name: 'Mali', current_screen_name: '' };
  expect(log.splice(0)).toEqual([
    ['view_popup', named],
    ['close_popup', named],
  ]);
  const { unmount } = render(error(''));
  await press('Ulit');
  unmount();
  expect(log).toEqual([
    ['click_popup_button', { 'Popup Name': '', 'Button Name': 'Ulit', current_screen_name: '' }],
    'onPressPrimary',
  ]);
});

test('a dialog is reported each time it appears', () => {
  const dialog = (visible: boolean) => <PasensyaOOSModal visible={visible} onCloseModal={ignore} />;
  const { rerender } = render(dialog(false));
  for (const visible of [true, false, true]) rerender(dialog(visible));
  expect(log).toHaveLength(2);
});

const close = call('close');
test.each<[string, beside: number, ReactElement]>([
  ['ComingSoonModal', 0, <ComingSoonModal key="" visible onCloseModal={close} />],
  ['ContinueToMessengerModal', 0, <ContinueToMessengerModal key="" visible onCloseModal={close} />],
  ['PasensyaOOSModal', 1, <PasensyaOOSModal key="" visible onCloseModal={close} />],
  ['NotQualifiedModal', 1, <NotQualifiedModal key="" {...notice} popupName="" handleSecondaryButton={close} />],
  ['ProcessingQRModal', 1, <ProcessingQRModal key="" isVisible onCloseModal={close} />],
  ['InvoiceUnavailableModal', 1, <InvoiceUnavailableModal key="" showModal onCloseModal={close} />],
  ['LinkedBankStatusModal', 0, <LinkedBankStatusModal key="" handleSecondaryButton={close} />],
  ['AcceptQRModal', 0, <AcceptQRModal key="" secondaryButtonText="Isara" handleSecondaryButton={close} />],
  ['SevenAmDealsEndedModal', 0, <SevenAmDealsEndedModal key="" visible setSevenAmDealsEndedModalVisible={close} />],
])('%s is closed %i times by a press beside it, never by its words, always by the back button', (_, beside, modal) => {
  render(modal);
  log.length = 0;
  fireEvent.press(screen.UNSAFE_getByType(ScrollView));
  expect(log).toEqual([]);
  pressBeside();
  expect(log.splice(0)).toHaveLength(beside);
  goBack();
  expect(log).toHaveLength(1);
});

test('the question about a product without a trade name uses its other name and one pack', () => {
  render(<CartRemoveItemModal cartProduct={{ quantity: 0, productInfo: kape }} />);
  screen.getByText('Kapehan\n(1 packs of 30)');
});

test('stores that the owner has read how to cash out', async () => {
  render(
    <CashoutQRPhModal isVisible title="" descriptions={[]} primaryButtonText="Tuloy" screenName="" onClose={ignore} />,
  );
  await press('Tuloy');
  expect(keyValueStore.getBoolean(storageKeys.QRPH_CASHOUT_ONBOARDING)).toBe(true);
});

test('owners who leave the app after the morning deals come back to the home screen', () => {
  let change: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: () => {} } as never;
  });
  const hide = jest.fn();
  const { rerender } = render(<SevenAmDealsEndedModal setSevenAmDealsEndedModalVisible={hide} />);
  change('background');
  expect(hide).not.toHaveBeenCalled();
  rerender(<SevenAmDealsEndedModal visible setSevenAmDealsEndedModalVisible={hide} />);
  change('inactive');
  expect(hide).not.toHaveBeenCalled();
  change('background');
  expect(hide).toHaveBeenCalledWith(false);
  expect(navigate).toHaveBeenCalledWith('Products', { screen: 'ProductHome' });
});

test('suppliers are loaded again once for each press', async () => {
  const load = jest.fn();
  const offer = (isLoading: boolean) =>
    connectSlots({ SupplierLoading: ({ children }) => children({ isLoading, load }) });
  offer(false);
  const { rerender } = render(<NoNetworkModal visible />);
  await press('Subukan ulit');
  offer(true);
  rerender(<NoNetworkModal visible message="" />);
  await press('Sandali lang…');
  expect(load).toHaveBeenCalledTimes(1);
});
