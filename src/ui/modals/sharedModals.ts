import { CartRemoveItemModal } from './CartRemoveItemModal';
import { DumbNoNetworkModal } from './DumbNoNetworkModal';
import { loadedWhenShown } from './loadedWhenShown';
import { NoNetworkModal } from './NoNetworkModal';

/**
 * The dialogs that several screens use. A dialog that may appear without a connection loads with the app. All others
 * load when they are first shown.
 */
export const sharedModals = {
  CartRemoveItemModal,
  DumbNoNetworkModal,
  NoNetworkModal,
  AcceptQRModal: loadedWhenShown(async () => (await import('./AcceptQRModal')).AcceptQRModal),
  CashoutQRPhModal: loadedWhenShown(async () => (await import('./CashoutQRPhModal')).CashoutQRPhModal, 'isVisible'),
  ComingSoonModal: loadedWhenShown(async () => (await import('./ComingSoonModal')).ComingSoonModal, 'visible'),
  ContinueToMessengerModal: loadedWhenShown(
    async () => (await import('./ContinueToMessengerModal')).ContinueToMessengerModal,
    'visible',
  ),
  CreditCardOTPModal: loadedWhenShown(async () => (await import('./CreditCardOTPModal')).CreditCardOTPModal),
  InvoiceUnavailableModal: loadedWhenShown(
    async () => (await import('./InvoiceUnavailableModal')).InvoiceUnavailableModal,
    'showModal',
  ),
  ItemOutOfStockModal: loadedWhenShown(
    async () => (await import('./ItemOutOfStockModal')).ItemOutOfStockModal,
    'visible',
  ),
  LinkBankAccountModal: loadedWhenShown(async () => (await import('./LinkBankAccountModal')).LinkBankAccountModal),
  LinkedBankStatusModal: loadedWhenShown(async () => (await import('./LinkedBankStatusModal')).LinkedBankStatusModal),
  NoPhotoAccessModal: loadedWhenShown(
    async () => (await import('./NoPhotoAccessModal')).NoPhotoAccessModal,
    'isVisible',
  ),
  NotQualifiedModal: loadedWhenShown(async () => (await import('./NotQualifiedModal')).NotQualifiedModal, 'isVisible'),
  PasensyaOOSModal: loadedWhenShown(async () => (await import('./PasensyaOOSModal')).PasensyaOOSModal, 'visible'),
  ProcessingQRModal: loadedWhenShown(async () => (await import('./ProcessingQRModal')).ProcessingQRModal, 'isVisible'),
  SevenAmDealsEndedModal: loadedWhenShown(
    async () => (await import('./SevenAmDealsEndedModal')).SevenAmDealsEndedModal,
    'visible',
  ),
  UserAuthErrorModal: loadedWhenShown(async () => (await import('./UserAuthErrorModal')).UserAuthErrorModal),
};
