import { createTexts } from '@/core/texts';

export const activityTexts = createTexts({
  RECENT_ACTIVITIES: ['Mga huling activity', 'Recent activities'],
  SEE_MORE_ACTIVITIES: ['Iba pang activities', 'See more activities'],
  CHOOSE_ACTIVITY: ['Ano ang titingnan mo?', 'What do you want to see?'],
  SHOW_ACTIVITIES: ['Ipakita', 'Show activities'],
  CHOOSE_FILTER: ['Alin ang ipapakita?', 'Which ones do you want to see?'],
  APPLY_FILTER: ['Ipakita', 'Show'],
  NO_ACTIVITIES: ['Wala pang activity', 'No activities yet'],
  NO_ACTIVITIES_HELP: [
    'Dito makikita ang mga order, load, bills at lahat ng bayad mo.',
    'Your orders, load, bills and payments will show here.',
  ],
  NONE_OF_THESE: ['Walang activity na ganito.', 'There are no activities of this kind.'],
  ACTIVITIES_NOT_LOADED: ['Hindi makuha ang mga activity.', 'Your activities couldn’t be loaded.'],
  SHORTCUTS_NOT_LOADED: ['Hindi makuha ang mga shortcut.', 'The shortcuts couldn’t be loaded.'],
  ACTIVITY_DETAILS_ERROR: ['Hindi makuha ang activity.', 'This activity couldn’t be loaded.'],
  ACTIVITY_NOT_FOUND: ['Hindi makita ang activity na ito.', 'This activity can’t be found.'],
  NOT_AVAILABLE: ['Wala', 'N/A'],
  GO_TO_HOMEPAGE: ['Pumunta sa home', 'Go to home'],
  ORDER_HAS_BEEN_CANCELLED: ['Nakansela na ang order mo.', 'Your order has been cancelled.'],
  PAID: ['Bayad na', 'Paid'],
  STILL_TO_PAY: [(amount: string) => `Babayaran pa: ${amount}`, (amount: string) => `Still to pay: ${amount}`],
  VIEW_INVOICE: ['Kunin ang resibo', 'Get tax receipt'],
  RECEIPT_NOT_LOADED: ['Hindi makuha ang resibo. Subukan ulit.', 'The receipt couldn’t be loaded. Please try again.'],
  RECEIPT_IS_SAVED: [(file: string) => `${file} downloaded!`, (file: string) => `${file} downloaded!`],
  RATE_MY_DELIVERY_CAPITAL: ['I-rate ang delivery', 'Rate my delivery'],
});
