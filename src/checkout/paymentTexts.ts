import { productNames } from '@/core/productNames';
import { currencySign } from '@/core/settings/currency';
import { createTexts } from '@/core/texts';

const { Ledra, BrivoWallet } = productNames;

export const paymentTexts = createTexts({
  // Ways to pay
  HOW_WILL_YOU_PAY: ['Paano ka magbabayad?', 'How will you pay?'],
  PAY_THE_RIDER: ['Bayaran ang rider pagdating', 'Pay the rider when it arrives'],
  CASH_ON_DELIVERY: ['Cash on delivery', 'Cash on delivery'],
  ONE_TIME_PAYMENT: ['Isang bayad', 'Pay in full later'],
  INSTALLMENT_PAYMENT: ['Hulugan', 'Pay in installments'],
  TOP_UP_TO_USE: [`Mag-top up ng ${BrivoWallet}`, `Top up your ${BrivoWallet}`],
  BANK: ['Bank account', 'Bank account'],
  CARD: ['Credit o debit card', 'Credit or debit card'],
  COINS_AND_CASH: [`${BrivoWallet} at cash on delivery`, `${BrivoWallet} and cash on delivery`],
  CREDIT_AND_CASH: [`${Ledra} at cash on delivery`, `${Ledra} and cash on delivery`],

  CHOOSE_A_WAY: ['Pumili ng paraan', 'Choose how to pay'],
  CHOOSE_AN_ACCOUNT: ['Pumili ng account', 'Choose an account'],
  PAY_SUM: [(sum: string) => `Magbayad ng ${sum}`, (sum: string) => `Pay ${sum}`],
  SUM_NOT_LOADED: ['Hindi makuha kung magkano ito ngayon.', "What this costs now couldn't be loaded."],
  USE_CASH: ['Gamitin ang cash on delivery', 'Use cash on delivery'],
  ENTER_CARD: ['Ilagay ang card', 'Enter your card'],
  OTHER_WAYS_NOT_LOADED: ['Hindi makuha ang ibang paraan ng pagbayad.', "The other ways to pay couldn't be loaded."],

  CARD_NOT_OFFERED: ['Credit Card: Fees and terms not found', 'Credit Card: Fees and terms not found'],

  // Why a way to pay can't be used
  LEDRA_BLOCKED: [`Bayaran muna ang ${Ledra} mo para magamit ulit.`, `Pay your ${Ledra} first to use it again.`],
  LEDRA_TOO_LOW: [`Kulang ang ${Ledra} mo para dito.`, `Your ${Ledra} isn't enough for this.`],
  LEDRA_DAILY_LIMIT: [`Naubos mo na ang ${Ledra} mo ngayong araw.`, `You've used today's ${Ledra}.`],
  LEDRA_NOT_AVAILABLE_FOR_THIS_MERCHANT: [
    `Hindi tumatanggap ng ${Ledra} ang supplier na ito.`,
    `This supplier doesn't take ${Ledra}.`,
  ],
  MINIMUM_AMOUNT: [
    (amount: string) => `Para sa ${currencySign}${amount} pataas`,
    (amount: string) => `For ${currencySign}${amount} or more`,
  ],
  TOKARA_NOT_ENABLED: [`Hindi pa magagamit ang ${BrivoWallet} mo.`, `Your ${BrivoWallet} can't be used yet.`],

  // Paying with credit
  INSTALLMENT_SUMMARY: ['Buod ng hulugan', 'Your installments'],
  SELECT_PLAN: ['Pumili ng hulugan', 'Choose your installments'],
  SELECT_PLAN_CONTENT: ['Ilang beses mo ito babayaran?', 'In how many parts will you pay?'],
  CREDIT_DATES_NOT_LOADED: [
    'Hindi makuha kung kailan ito babayaran. Subukan ulit.',
    "The due date couldn't be loaded. Please try again.",
  ],
  SELECT_DATE: ['Pumili ng petsa ng bayad', 'Choose when to pay'],
  SELECT_DATE_CONTENT: ['Kailan mo ito babayaran?', 'When will you pay?'],

  ORDER_NOW_PAY_IN_FULL_LATER: ['Mag-order na, bayaran nang buo mamaya', 'Order now, pay in full later'],
  MAGBAYAD_NANG_HULUGAN: ['Magbayad nang hulugan', 'Pay in parts'],
  INSTALLMENT: ['Hulugan', 'Installments'],
  ALL_CAPS_NEW: ['BAGO', 'NEW'],
  AVAILABLE_LIMIT: ['Puwede mong gamitin', 'You can use'],
  DAILY_AVAILABLE_LIMIT: ['Puwede mong gamitin ngayong araw', 'You can use today'],
  AVAILED: ['na ginamit', 'used'],
  EVERY_WEEK: ['linggo', 'week'],
  EVERY_MONTH: ['buwan', 'month'],

  // Paying by card
  CARD_PROCESSING_FEE: ['Fee ng card', 'Card fee'],
  CARD_MINIMUM: [
    (amount: string) => `Para sa order na ${amount} pataas`,
    (amount: string) => `For orders of ${amount} and up`,
  ],
  CARD_MAXIMUM: [
    (amount: string) => `Para sa order na hanggang ${amount}`,
    (amount: string) => `For orders of up to ${amount}`,
  ],

  // Typing an amount
  PAYABLE_BY: [(balance: string) => `Puwedeng bayaran ng ${balance}`, (balance: string) => `${balance} can pay`],
  ILANG_TOKARA_ANG_NAIS_GAMITIN: [
    `Magkano ang babayaran mula sa ${BrivoWallet}?`,
    `How much of your ${BrivoWallet} will you use?`,
  ],
  MAGKANO_ANG_BABAYARAN_MO: ['Magkano ang babayaran mo?', 'How much will you pay?'],
  MAGKANO_ANG_GUSTO_MONG: [`Magkanong ${Ledra} ang gusto mong gamitin?`, `How much ${Ledra} will you use?`],
  HOW_MUCH_CASH_DO_YOU_PAY: ['Magkanong cash ang ibabayad mo?', 'How much cash do you want to pay?'],
  AVAILABLE_BALANCE: ['Balance mo', 'Your balance'],
  NOT_ENOUGH_TOKARA_BALANCE: [`Kulang ang ${BrivoWallet} mo.`, `You don't have enough in your ${BrivoWallet}.`],
  AMOUNT_EXCEEDS_DAILY_AVAILABLE_LIMIT: [
    'Lampas ito sa puwede mong gamitin ngayong araw.',
    'This is more than you can use today.',
  ],
  NOT_ENOUGH_LIMIT: [`Kulang ang ${Ledra} limit mo.`, `Your ${Ledra} limit isn't enough.`],
  NOT_ENOUGH_BALANCE_VUDARUR: ['Kulang ang Rimbo balance mo.', 'Your Rimbo balance is not enough.'],
  MINIMUM_AMOUNT_TEXT_VUDARUR: ['Pinakamababa ang', 'The least is'],
  USE: ['Gamitin ang', 'Use'],

  // Payment promotions
  GET: ['Kumuha ng', 'Get'],
  UP_TO: ['hanggang', 'up to'],
  WILL_BE_DISCOUNTED_FROM_YOUR: ['ang ibabawas sa', 'will be taken off your'],
  YOU_LL_GET: ['Makakakuha ka ng', 'You will get'],
  ON_YOUR: ['sa', 'on your'],
  PROMO_APPLIED: ['Kasama na ang promo 🎉', 'Promo applied 🎉'],
  TOTAL_TOKARA_USED: [`Gagamiting ${BrivoWallet}`, `${BrivoWallet} used`],

  // The sums of a payment
  TO_PAY: ['Babayaran', 'To pay'],
  CARD_TOTAL: ['Babayaran sa card', 'Paid by card'],
  TOKARA_TO_BE_EARNED: [`${BrivoWallet} na makukuha mo`, `${BrivoWallet} you will earn`],
  TRANSACTION_REBATES: ['Balik sa transaksyon', 'Back from this payment'],
  CHANGE: ['Palitan', 'Change'],
  EXPRESS_FEE: ['Express fee (COD)', 'Express fee (COD)'],
  ORDER_AMOUNT: ['Halaga ng order', 'Order amount'],
  BILL_AMOUNT: ['Halaga ng bill', 'Bill amount'],
  BILLERS_FEE: ['Fee ng biller', "Biller's fee"],
  SMS_FEE: ['SMS fee', 'SMS fee'],

  // Cash loans
  TRANSFER_TO: ['Ipapadala sa', 'Transfer to'],
  TRANSFER_FROM: ['Galing sa', 'Transfer from'],
  AMOUNT_YOU_WILL_RECEIVE: ['Matatanggap mo', 'Amount you will receive'],
  LEDRA_RIMBO: [`${Ledra} Rimbo`, `${Ledra} Rimbo`],

  // Before paying
  CHECK_PAYMENT: ['I-check ang bayad', 'Check your payment'],
  SUBTOTAL: ['Mga item', 'Items'],
  PAYMENT_PROMO: ['Promo sa bayad', 'Payment promo'],
  PRIORITY_FEE: ['Priority fee (COD)', 'Priority fee (COD)'],
  COINS_TO_COME: ['Babalik sa iyo pagka-deliver', 'You get back after the delivery'],
  WITH_FEE: [(fee: string) => `Kasama ang ${fee} na fee`, (fee: string) => `With a fee of ${fee}`],
  FEE_BESIDE: [(fee: string) => `May ${fee} pang fee`, (fee: string) => `Plus a fee of ${fee}`],
  PAY_ON_DELIVERY: ['Babayaran sa delivery', 'To pay on delivery'],
  FIRST_PAYMENT_ON: ['Unang bayad sa', 'First payment on'],
  PLACE_ORDER: ['Mag-order na', 'Place order'],
  PROMOS_ENDED: ['Tapos na ang ilan sa mga promo mo', 'Some of your promos have ended'],
  ORDER_WITHOUT_PROMOS: ['Ituloy ang order', 'Order without them'],
  NEW_TOTAL: [
    (total: string) => `${total} na ang kabuuan kung wala ang mga ito.`,
    (total: string) => `Without them, the total is ${total}.`,
  ],
  PROMOS_NOT_CHECKED: [
    'Hindi na-check ang mga promo mo. Subukan ulit.',
    "Your promos couldn't be checked. Please try again.",
  ],
  CHECKING_ORDER: ['Chine-check ang order mo…', 'Checking your order…'],
  CANNOT_EDIT_CART_NO_MERCHANT: ['Buksan ang cart para baguhin ito.', 'Open your cart to change it.'],
  EDIT_CART: ['Baguhin ang cart', 'Change my cart'],
  SUM_HAS_CHANGED: ['Nagbago ang kabuuan. I-check muna bago ituloy.', 'The total has changed. Please check it first.'],
  ENTER_CARD_AGAIN: [
    'Nagbago ang order mo. Ilagay ulit ang card mo.',
    'Your order has changed. Please enter your card again.',
  ],
  SUPPLIER_NOT_LOADED: ['Hindi makuha ang supplier ng order.', "The order's supplier couldn't be loaded."],
  NO_PRODUCTS_TO_ORDER_PLEASE_RE_ORDER_AGAIN: [
    'Wala nang laman ang order na ito. Mag-order ulit.',
    'There is nothing left in this order. Please order again.',
  ],
  PLACING_ORDER: ['Ipinapadala ang order mo…', 'Placing your order…'],
  ORDER_WAS_PLACED: ['Natuloy ang huli mong order.', 'Your last order went through.'],
  ORDER_WAS_NOT_PLACED: [
    'Hindi natuloy ang huli mong order. Nasa cart mo pa ang mga item.',
    'Your last order did not go through. Its items are still in your cart.',
  ],
  CHECKING_CARD: ['Chine-check ang bayad mo…', 'Checking your payment…'],
  CARD_ORDER_CANCELLED: [
    'Na-cancel ang order mo na card ang bayad. Mag-order ulit kung kailangan mo pa ang mga item.',
    'Your order paid by card was cancelled. Order again if you still need its items.',
  ],
  CARD_PAYMENT_BEING_CHECKED: [
    'Na-order na. Chine-check pa ang bayad mo sa card.',
    'Your order is placed. Your card payment is being checked.',
  ],
  PAYMENT_FAILED_ASK_BANK_FOR_FIX: [
    'Hindi tinanggap ng bangko ang card mo. Tumawag sa bangko mo, o magbayad sa ibang paraan.',
    "Your bank didn't accept the card. Ask your bank, or pay in another way.",
  ],
  ERROR_OCCURED_WHILE_PLACING_ORDER: ['Hindi natuloy ang order mo.', 'Your order could not be placed.'],
  PAYING_SUPPLIER: ['Binabayaran ang supplier…', 'Paying your supplier…'],
  YOUR_SUPPLIER: ['supplier', 'your supplier'],
  SUPPLIER_WAS_PAID: [
    (name: string) => `Natuloy ang huli mong bayad sa ${name}.`,
    (name: string) => `Your last payment to ${name} went through.`,
  ],
  SUPPLIER_WAS_NOT_PAID: [
    (name: string) => `Hindi natuloy ang huli mong bayad sa ${name}.`,
    (name: string) => `Your last payment to ${name} did not go through.`,
  ],
  PAYING_SERVICE: ['Pinoproseso ang bayad mo…', 'Processing your payment…'],
  HOW_MUCH: ['Magkano ang babayaran?', 'How much will you pay?'],
  HOW_MUCH_COINS: [`Gamitin ang ${BrivoWallet}`, `Use your ${BrivoWallet}`],
  HOW_MUCH_CREDIT: [`Gamitin ang ${Ledra}`, `Use your ${Ledra}`],

  // Orders
  ALL_ORDERS: ['Lahat', 'All'],
  PENDING_ORDERS: ['Parating', 'On the way'],
  DELIVERED_ORDERS: ['Na-deliver', 'Delivered'],
  NO_ORDERS: ['Wala ka pang order dito.', 'You have no orders here yet.'],
  CANCEL_CARD_TITLE: ['Kanselahin ang order?', 'Cancel this order?'],
  CANCEL_CARD_DESCRIPTION: [
    'Ibabalik ang buong bayad sa card mo. Maaaring abutin ito ng ilang araw.',
    'Your card gets the full payment back. This can take some days.',
  ],
  CANCEL_CARD_CONFIRM: ['Kanselahin ang order', 'Cancel my order'],
  KEEP_ORDER: ['Ituloy ang order', 'Keep my order'],
});
