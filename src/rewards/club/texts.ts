import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

const { TOKARA: wallet } = appStrings;

/** Words between two asterisks are highlighted. */
export const texts = createTexts({
  // What the club is
  GIVE_EXCLUSIVE_PROMOS: ['Bigyan ng promo ang mga suki mo', 'Give your customers promos'],
  TO_GET_UP_TO: [
    `Ikaw ang magbibigay ng discount. Babalik ito nang buo sa *${wallet}* mo.`,
    `You give the discount. All of it comes back to your *${wallet}.*`,
  ],
  HOW_IT_WORKS: ['Paano ito gumagana', 'How it works'],
  MADALI_LANG: ['Madali lang!', "It's easy!"],
  MIRABO_EDUCATION_SUB_HEADER: ['Ganito sa Mirabo', 'This is how Mirabo works'],
  MIRABO_EDUCATION_MIRABO_PH: ['Mirabo', 'Mirabo'],
  STEP_NUMBER: ['I-type ang mobile number ng suki mo.', "Type your customer's mobile number."],
  STEP_CHOOSE: ['Pumili ng isa sa mga promo niya.', 'Choose one of their promos.'],
  STEP_GIVE: ['Ibawas ang discount kapag binili niya ang item.', 'Take the discount off when they buy the item.'],
  STEP_EARN: [`Babalik agad ang discount sa ${wallet} mo.`, `The discount comes back to your ${wallet} at once.`],
  BY_JOINING_YOU_AGREE: [
    'Sa pagsali, pumapayag kang ibigay ang buong discount sa suki mo.',
    'By joining you agree to give your customers the whole discount.',
  ],

  // The home of the club
  GIVE_A_DISCOUNT: ['Bigyan ng discount ang suki mo', 'Give your customer a discount'],
  YOU_GET_IT_BACK: [`Babalik ito sa ${wallet} mo.`, `You get it back in your ${wallet}.`],
  CUSTOMER_NUMBER: ['Mobile number ng suki', "Customer's mobile number"],
  ENTER_11_DIGIT_NUMBER: ['Ilagay ang 11 numero.', 'Enter all 11 digits.'],
  NUMBER_NOT_KNOWN: [
    'Wala sa Mirabo ang number na ito. Tingnan kung tama, o imbitahan ang suki mo.',
    "This number isn't in Mirabo. Check it, or invite your customer.",
  ],
  LOOKING_FOR_PROMOS: ['Hinahanap ang mga promo…', 'Looking for promos…'],
  SCAN_PROMO_CODE: ['I-scan ang promo code', 'Scan their promo code'],
  MORE_CUSTOMERS: ['May iba ka pang suki?', 'Do you know more customers?'],
  INVITE_SUKI_HEADER: ['Mag-imbita ng suki', 'Invite new customers'],
  INVITE_SUKI_DESCRIPTION: [
    'May promo agad sila sa tindahan mo kapag sumali.',
    'They get promos in your store as soon as they join.',
  ],
  REWARDS_SA_PAGBIBIGAY_NG_PROMO: ['Reward sa pagbibigay ng promo', 'Rewards for giving promos'],
  DISCOUNT_VOUCHERS_FOR_PROMOS: [
    'May *discount voucher* ka sa bawat promo code na tinanggap mo.',
    'You get *discount vouchers* for the promo codes you accept.',
  ],
  VIEW_ALL_VOUCHERS: ['Mga voucher ko', 'View all vouchers'],
  UPDATE_TITLE: ['May bago sa Mirabo', 'New in Mirabo'],
  UPDATE_TEXT: [
    'Mula ngayon, *discount voucher* na ang makukuha mo sa promo code ng suki.',
    "From now on you get a *discount voucher* for a customer's promo code.",
  ],

  // Promos of a customer
  CHOOSE_PROMOS_TO_GIVE: ['Pumili ng promong ibibigay', 'Choose a promo to give'],
  DAPAT_BILHIN_NG_CUSTOMER: ['Dapat bilhin ng suki ang item.', 'Your customer must buy the item.'],
  REDEEM_PROMO: ['Gamitin ang promo', 'Redeem promo'],
  REDEEMING: ['Ibinibigay ang promo…', 'Redeeming the promo…'],
  UNTIL: ['Hanggang ', 'Until '],
  REDEEMED_ON: ['Ginamit noong ', 'Redeemed on '],
  NO_AVAILABLE_PROMOS_SI_SUKI: ['Wala pang promo ang suki mo', 'No promos for this customer yet'],
  SABIHIN_KAY_SUKI_NA_BUMALIK: ['Sabihin sa kanyang bumalik sa ibang araw.', 'Ask them to come back another day.'],

  // The result of redeeming a promo
  SUCCESS_GIVE_PROMO_TO_SUKI: ['Ibigay na ang discount sa suki mo', 'Now give your customer the discount'],
  GIVE_DISCOUNT: [(amount: string) => `${amount} na bawas`, (amount: string) => `${amount} off`],
  BABALIK_ITO_SA_TOKARA_WALLET: [`Nasa ${wallet} mo na ito.`, `It is back in your ${wallet}.`],
  GUSTO_PA_KUMITA_SA_MIRABO: ['Gusto mo pang kumita sa Mirabo?', 'Earn more with Mirabo?'],
  // Don't say here that the promo was refused. The service may have accepted it, and only its answer was lost.
  MIRABO_PROMO_REDEMPTION_FAILED: ['Hindi nakumpirma ang promo', "The promo couldn't be confirmed"],
  PAUMANHIN_HINDI_MAPROCESO_ANG_REQUEST: [
    'Subukan ulit bago ka magbigay ng discount. Isang beses lang ito mabibilang.',
    'Try again before you give the discount. It counts only once.',
  ],

  // Limits
  REDEMPTION_STORE_HEADING: ['Ubos na ang promo mo ngayong buwan', 'You gave all your promos this month'],
  REDEMPTION_STORE_TEXT: ['Makakapagbigay ka ulit sa susunod na buwan.', 'You can give more next month.'],
  REDEMPTION_MODAL_SUKI_TITLE: [
    (pesos: string) => `${pesos} na lang para sa suking ito`,
    (pesos: string) => `${pesos} left for this customer`,
  ],
  REDEMPTION_MODAL_SUKI_DESC: [
    'May hangganan ang promo ng bawat suki kada buwan. Pumili ng mas maliit.',
    'Each customer can get so much a month. Choose a smaller promo.',
  ],
  REDEMPTION_MODAL_STORE_TITLE: [
    (pesos: string) => `${pesos} na lang ang maibibigay mo`,
    (pesos: string) => `${pesos} left for you to give`,
  ],
  REDEMPTION_MODAL_STORE_DESC: [
    'May hangganan ang promo ng bawat tindahan kada buwan. Pumili ng mas maliit.',
    'Each store can give so much a month. Choose a smaller promo.',
  ],
  REDEMPTION_MODAL_EXTERNAL_TITLE: [
    (pesos: string) => `${pesos} na lang para sa mga promo code`,
    (pesos: string) => `${pesos} left for promo codes`,
  ],
  REDEMPTION_MODAL_EXTERNAL_DESC: [
    'May hangganan ang matatanggap mong promo code kada buwan.',
    'You can accept so much in promo codes a month.',
  ],

  // A promo code
  CONFIRM_REDEMPTION: ['Kumpirmahin ang promo', 'Confirm the promo'],
  ANG_IBIBIGAY_MO_NA_DISCOUNT_KAY_SUKI_AY: ['Ibibigay mong discount sa suki', 'Discount for your customer'],
  MAKAKAKUHA_KA_NG: [
    'May *discount voucher* ka na magagamit sa susunod mong order.',
    'You get a *discount voucher* for your next order.',
  ],
  LIMIT_REACHED_HEADING: ['Lampas na sa puwede mong tanggapin', 'This is more than you can accept'],
  LIMIT_REACHED_TEXT: [
    'Makakatanggap ka ulit ng promo code sa susunod na buwan.',
    'You can accept promo codes again next month.',
  ],
  CODE_REFUSED: [
    'Hindi na magagamit ang code na ito. Huwag munang magbigay ng discount.',
    "This code can't be used any more. Don't give the discount.",
  ],
  VOUCHER_IS_READY: [
    'Nasa mga voucher mo na ang discount para sa susunod mong order.',
    'The discount for your next order is among your vouchers.',
  ],
  GO_TO_MIRABO_PROMOS: ['Bumalik sa Mirabo', 'Back to Mirabo'],
  MAG_SCAN_MULI: ['I-scan ulit', 'Scan again'],

  // Inviting a customer
  INVITE_SUKI: ['Mag-imbita', 'Invite a customer'],
  ALING_ITEMS_ANG_NAIS_MO_LAGYAN_NG_PROMO: ['Anong promo ang ibibigay mo?', 'Which promos will you give?'],
  PUMILI_LAMANG_AT_ISHARE_KAY_SUKI: ['Pumili at ipadala sa suki mo.', 'Choose, and send them to your customer.'],
  MAREREDEEM_ITO_PAGKA_SIGNUP: [
    'Magagamit niya ang mga ito kapag nag-sign up siya.',
    'They can be used after the sign-up.',
  ],
  INVITE_SUKI_TO_SIGN_UP: ['Ipadala ang imbitasyon', 'Send the invitation'],
  NO_INVITATIONS: ['Wala pang promo para sa mga bagong suki.', 'There are no promos for new customers yet.'],
});
