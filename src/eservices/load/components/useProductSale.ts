import { useEffect, useRef, useState } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { listCouponParams } from '@/contract/promotions';
import type { CouponRecord } from '@/contract/records/coupon';
import type { LoadProduct } from '@/contract/records/eServiceProvider';
import { isDigital } from '@/core/eServices/serviceTests';
import { useFocusCheck } from '@/core/screenFocus';
import { toNumber } from '@/core/values/numbers';
import { dueOf, priceOf, productFields } from '@/eservices/load/rules/chosenProduct';
import { isFromQuickLoad } from '@/eservices/rules/processing';
import { getCouponReward, withCoupon } from '@/goods/rules/deals/coupons/couponEffects';
import { refusalOf } from '@/services/requests/requestFailure';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { offerTexts } from '@/vouchers/offerTexts';
import { useApplyCoupons, useListCoupons } from '@/vouchers/requests/coupons/useCoupons';
import { openSalePayment } from './openSalePayment';

const current_screen_name = screenNames.SelectTelcoSKUActivity;
const popup_name = popUpNames.ConfirmEservDetails;

interface Sale {
  /** The most that the store can pay. */
  spendable: number;
  useCase: string;
  fromQuickLoad?: boolean;
}

/** Leads from a product to its payment, with coupons, the owner's confirmation and a check of the balance. */
export const useProductSale = ({ spendable, useCase, fromQuickLoad }: Sale) => {
  const promos = useRef<BottomSheet>(null);
  const refusal = useRef<BottomSheet>(null);
  const details = useRef<BottomSheet>(null);
  const [coupons, setCoupons] = useState<readonly CouponRecord[]>([]);
  const [lookingFor, setLookingFor] = useState<string>();
  const [isShort, setShort] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  /** Goes up with each tap, and when the screen closes, so that a late answer to an earlier tap is ignored. */
  const taps = useRef(0);
  useEffect(
    () => () => {
      taps.current++;
    },
    [],
  );
  // Ignore late answers about this product while another screen is in front, because the owner may have begun another
  // purchase on that screen.
  const isInFront = useFocusCheck();
  const { getListCoupons } = useListCoupons({ onCompleted: () => {} });
  const { postApplyCoupon, loading: isApplying } = useApplyCoupons({ onCompleted: () => {} });

  const named = () => ({ popup_name, use_case: useCase, provider: currentPurchase().selectedMerchant?.name });
  const askToConfirm = () => {
    view_popup({ parameters: { ...named(), current_screen_name } });
    showBottomSheetByRef(details);
  };

  const take = (product: LoadProduct) => changePurchase(productFields(product, currentPurchase().eService ?? ''));

  const choose = async (product: LoadProduct) => {
    const tap = ++taps.current;
    const { eService = '', selectedMerchant: provider } = currentPurchase();
    if (isDigital(eService) && spendable < priceOf(product)) return setShort(true);
    take(product);
    if (isDigital(eService)) return askToConfirm();
    setLookingFor(product.code);
    const filters = JSON.stringify({
      categories: [provider?.category || eService],
      specificSKU: [product.code],
      merchant: [provider?.key],
      flow: [listCouponParams.eserv],
    });
    const { data } = await getListCoupons({ variables: { filters } });
    if (tap !== taps.current) return;
    setLookingFor(undefined);
    if (!isInFront()) return;
    // If the coupons can't be loaded, the product is sold at its full price.
    const active = (data?.listAdapterCoupons?.coupons ?? []).filter(({ state }) => state === 'active');
    setCoupons(active);
    if (active.length) showBottomSheetByRef(promos);
    else askToConfirm();
  };

  const goOnWithout = (sheet: typeof promos) => {
    closeBottomSheetByRef(sheet);
    changePurchase({ promoInfo: {} });
    askToConfirm();
  };

  /** After a coupon that doesn't work, the owner chooses another one or none. */
  const chooseAgain = () => {
    closeBottomSheetByRef(refusal);
    showBottomSheetByRef(promos);
  };

  const apply = async (coupon: CouponRecord) => {
    if (isApplying) return;
    const tap = taps.current;
    const { eService = '', selectedMerchant, sku = '', amount = 0, provider, planType, promoInfo } = currentPurchase();
    const couponCodes = [coupon.code ?? ''];
    const attributes = { TelcoProvider: provider, TelcoPlanType: planType };
    const item = {
      name: selectedMerchant?.name ?? '',
      sku,
      quantity: 1,
      price: amount,
      category: eService,
      attributes,
    };
    const sessionId = promoInfo?.sessionId;
    const { data, error } = await postApplyCoupon({
      variables: { couponCodes, cartItems: [item], ...(sessionId && { sessionId }) },
    });
    if (tap !== taps.current || !isInFront()) return;
    const applied = data?.apply_adapter_coupon;
    if (!applied) {
      changePurchase({ promoInfo: {} });
      // Return here, so that the sheet with the coupons stays open. The owner can try again or go on without a coupon.
      return Toast({ message: refusalOf(error) || offerTexts.PROMO_NOT_APPLIED });
    }
    closeBottomSheetByRef(promos);
    const reward = getCouponReward(applied);
    if (!reward) {
      changePurchase({ promoInfo: {} });
      return showBottomSheetByRef(refusal);
    }
    const promo = { ...coupon, couponCodes, sessionId: applied.sessionId, ...reward };
    // A coupon never takes off more than the price.
    changePurchase({ promoInfo: withCoupon({ amountInfo: { totalAmount: toNumber(amount) } }, promo).promoInfo });
    askToConfirm();
  };

  const confirm = () => {
    closeBottomSheetByRef(details);
    const purchase = currentPurchase();
    if (spendable < dueOf(purchase)) {
      changePurchase({ promoInfo: {} });
      return setShort(true);
    }
    setLeaving(true);
    openSalePayment({
      screenName: current_screen_name,
      useCase,
      fromQuickLoad,
      state: isFromQuickLoad(fromQuickLoad),
    }).finally(() => setLeaving(false));
  };

  const edit = () => {
    const button_name = ButtonNames.EDIT_DETAILS;
    click_popup_button({
      parameters: { ...named(), button_name, popup_button_type: 'SECONDARY', current_screen_name },
    });
    closeBottomSheetByRef(details);
  };

  return {
    sheets: { promos, refusal, details },
    coupons,
    lookingFor,
    isApplying,
    isLeaving,
    isShort,
    take,
    choose,
    apply,
    confirm,
    edit,
    goOnWithout,
    chooseAgain,
    closeShort: () => setShort(false),
  };
};
