import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { Toast } from '@/ui/overlays/Toast';
import { openCashManager } from './components/openCashManager';
import { type CustomerBook, openCustomerBook } from './components/openCustomerBook';

const tellRefusal = () => Toast({ message: 'Please accept permissions to proceed!', isShort: false });

/** Opens a customer book, but only if the store is allowed to use the customer books. */
const openBook = async (book: CustomerBook) => {
  if (keyValueStore.get(storageKeys.SHOW_END_CONSUMERS) === '1') await openCustomerBook(book, 'DeepLinks', tellRefusal);
};

export const links = {
  navigateToSukiBook: () => openBook('SukiCustomers'),
  navigateToSukiCredit: () => openBook('SukiCredit'),
  navigateToCashManagerHome: () => openCashManager(screenNames.MerchantSelection, { isLink: true }),
};
