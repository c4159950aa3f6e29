import { iconNames } from '@/contract/names/iconNames';
import type { TabName } from '@/contract/tabs';
import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

export const texts = createTexts({
  HOME: ['Home', 'Home'],
  SALE: ['Sale', 'Sale'],
  SERVICES: ['Serbisyo', 'Services'],
  PAY: ['Bayad', 'Pay'],
  PAYQRPH: ['Mag-scan', 'Scan to pay'],
  PAY_SUPPLIER: ['Suppliers', 'Suppliers'],
  EXPRESS: ['Express', 'Express'],
  MESSAGES: ['Messages', 'Messages'],
  MANAGE: ['Promos', 'Promos'],
  ORDERS: ['Makikita mo rito ang mga order mo.', 'You find your orders here.'],
  LOANS: ['Makakahiram ka pa rin dito, kahit kailan.', 'You can still borrow here any time.'],
  LOANS_AND_BILLS: [
    'Makakahiram at makakapagbayad ka pa rin ng bills dito, kahit kailan.',
    'You can still borrow and pay bills here any time.',
  ],
});

interface TabMenu {
  title: string;
  icon: string;
}

export const tabMenu: Readonly<Record<TabName, TabMenu>> = {
  Home: { title: texts.HOME, icon: iconNames.HOUSE },
  Products: { title: appStrings.ORDER, icon: iconNames.SHOP },
  Services: { title: texts.SERVICES, icon: 'grid' },
  Pay: { title: texts.PAY, icon: 'wallet' },
  ScanQR: { title: texts.PAYQRPH, icon: iconNames.QR_CODE },
  PaySupplier: { title: texts.PAY_SUPPLIER, icon: iconNames.TRUCK },
  Wallet: { title: appStrings.WALLET, icon: 'wallet' },
  Borrow: { title: appStrings.BORROW, icon: iconNames.MONEY_BILL_WAVE },
  Express: { title: texts.EXPRESS, icon: iconNames.TRUCK_FAST },
  Messages: { title: texts.MESSAGES, icon: iconNames.MESSAGES },
  Activities: { title: appStrings.ACTIVITIES, icon: iconNames.LIST_CHECK },
  Account: { title: appStrings.ACCOUNT, icon: iconNames.BARS },
  Manage: { title: texts.MANAGE, icon: iconNames.TAGS },
};
