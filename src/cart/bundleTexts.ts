import { createTexts } from '@/core/texts';

/** Texts of cashback bundles. The owner adds a bundle to another product and gets some money back. */
export const bundleTexts = createTexts({
  OFFER: [
    (amount: string) => `Isabay ang mga ito at may ${amount} ka na cashback`,
    (amount: string) => `Add these and get ${amount} cashback`,
  ],
  ADD_ALL_TO_CART: ['Idagdag lahat sa cart', 'Add all to cart'],
  GIVE_UP_THE_PROMO: ['Hindi ko kukunin ang promo', 'Give up the promo'],
  ITEM_IN_CART_CASHBACK_BUNDLE_TITLE: ['Tanggalin ang cashback bundle?', 'Remove the cashback bundle?'],
  MAWAWALA_ANG: ['Mawawala ang', 'You will lose the'],
  KAPAG_NI_REMOVE: ['kapag tinanggal mo ito.', 'if you remove it.'],
  REMOVE_BUNDLE: ['Tanggalin ang bundle', 'Remove the bundle'],
});
