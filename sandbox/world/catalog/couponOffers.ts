import { PAYMENT_SOURCES } from '@/contract/payments';
import { RuleType, TOC_CHECKOUT_PROMO } from '@/contract/promotions';
import type { PromotionRecord } from '@/contract/records/voucher';
import { direct, type Seed } from './offer';

// Coupons are the only promotions with a "-" in their ids.

export const isCoupon = ({ id }: PromotionRecord) => id.includes('-');

/** Coupons that can be used only with one way to pay. */
export const paymentCoupons: Seed[] = [
  {
    id: '3b1f6c0a-52d7-4e0e-9c1d-0a7be4f0c501',
    name: ['₱50 off kapag ₱1,000 ang bayad sa wallet', '₱50 off when the wallet pays ₱1,000'],
    kind: 'DISCOUNT',
    value: 50,
    isAmount: true,
    code: 'WALLET50',
    rules: [{ rule_type: RuleType.PAYMENT_OPTION, target_value: 1000 }],
    source: PAYMENT_SOURCES.TOKARA,
  },
  {
    id: '8d94e2b7-1c3f-4f6a-8b25-6e0f9d2ac502',
    name: ['1% na balik kapag card ang bayad', '1% back when a card pays'],
    kind: 'DYNAMIC_REBATE',
    value: 1,
    code: 'CARD1',
    rules: [{ rule_type: RuleType.PAYMENT_OPTION, target_value: 500 }],
    source: PAYMENT_SOURCES.CARD,
  },
];

/** Coupons for owners who check out soon after their cart has become large enough. */
export const quickCheckoutCoupons: Seed[] = [
  {
    id: 'c41d7a52-6b0e-4d38-9f17-2a5be80dc601',
    name: ['₱40 off kung mag-checkout agad', '₱40 off for a quick checkout'],
    text: ['Sa order na ₱1,000 pataas', 'On orders of ₱1,000 and up'],
    kind: 'DISCOUNT',
    value: 40,
    isAmount: true,
    code: 'BILIS40',
    perStore: 1,
    rules: [{ rule_type: RuleType.TOTAL_ORDER_CART_CHECKOUT, target_value: 1000, merchant: direct }],
    checkout: (say) => ({
      with_timer: true,
      timer_duration: '0:02',
      banner: { banner_text: say('₱40 off kung mag-checkout ka na', '₱40 off if you check out now') },
      next_action_nudge: {
        headline: say('₱40 off sa order mo', '₱40 off your order'),
        body_text: say('Mag-checkout bago matapos ang oras.', 'Check out before the time is up.'),
      },
      promo_modal: {
        headline: say('May ₱40 off ka!', '₱40 off for you!'),
        body_text: say('Mag-checkout na para makuha ito sa order mo.', 'Check out now to get it on your order.'),
        with_urgency_text: true,
        urgency_text: say('Ngayon lang ito.', 'This won’t last.'),
      },
    }),
  },
  {
    id: 'e07b93c8-15f4-4a6d-8c22-7d1fa96be602',
    name: ['₱60 off sa cart na ₱2,500', '₱60 off a cart of ₱2,500'],
    text: ['Sa order na ₱2,500 pataas', 'On orders of ₱2,500 and up'],
    kind: 'DISCOUNT',
    value: 60,
    isAmount: true,
    code: 'CART60',
    perStore: 1,
    rules: [{ rule_type: RuleType.TOTAL_ORDER_CART_CHECKOUT, target_value: 2500, merchant: direct }],
    checkout: (say) => ({
      with_timer: false,
      banner: { banner_text: say('₱60 off sa cart na ito', '₱60 off this cart') },
      next_action_nudge: {
        headline: say('₱60 off sa order mo', '₱60 off your order'),
        body_text: say('Handa na ang cart mo.', 'Your cart is ready.'),
      },
      promo_modal: {
        modal_type: TOC_CHECKOUT_PROMO.QUESTIONNAIRE_MODAL_TYPE,
        headline: say('May ₱60 off ka!', '₱60 off for you!'),
        body_text: say('Mag-checkout na para makuha ito sa order mo.', 'Check out now to get it on your order.'),
        question: say('Bakit mamaya ka pa mag-checkout?', 'Why will you check out later?'),
        answers: [
          { text: say('May idadagdag pa ako', 'I still want to add something') },
          { text: say('Hinihintay ko ang sahod', 'I’m waiting for money to come in') },
          { text: say('Tumitingin lang ako', 'I’m only looking') },
        ],
      },
    }),
  },
];
