import { useEffect, useRef } from 'react';
import { useBackPress } from '@/ui/hooks/useBackHandler';
import { CreditCardOTPModal } from '@/ui/modals/CreditCardOTPModal';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { EvaluatePrePaymentBotomSheet } from './EvaluatePrePaymentBotomSheet';
import type { useCreateNewOrder } from './useCreateNewOrder';
import { useHandleBackButtonClick } from './useHandleBackButtonClick';

/**
 * Shown over a screen that places orders: a question about promotions, the page of the card's bank, or a loading
 * message.
 */
export const PlacingOrder = ({ placing }: { placing: ReturnType<typeof useCreateNewOrder> }) => {
  const { waitingFor, question, card, onEditMyCart, onOrderWithoutPromos } = placing;
  useHandleBackButtonClick({ loading: Boolean(waitingFor) });
  useBackPress(() => {
    if (card.bankPage && !waitingFor) card.onNotVerified();
    return Boolean(card.bankPage);
  });

  const sheet = useRef<BottomSheet>(null);
  const isAsked = question !== undefined;
  const wasAsked = useRef(false);
  useEffect(() => {
    if (isAsked) showBottomSheetByRef(sheet, 1000);
    else if (wasAsked.current) closeBottomSheetByRef(sheet, 1000);
    wasAsked.current = isAsked;
  }, [isAsked]);

  return (
    <>
      <EvaluatePrePaymentBotomSheet
        ref={sheet}
        total={question?.total ?? 0}
        onPressEditCart={onEditMyCart}
        onPressProceedCheckout={onOrderWithoutPromos}
      />
      {card.bankPage && (
        <CreditCardOTPModal
          show
          bankProviderURL={card.bankPage}
          onSuccessCreditCardOTP={card.onVerified}
          onFailedCreditCardOTP={card.onNotVerified}
        />
      )}
      <LoadingModal show={Boolean(waitingFor)} message={waitingFor} />
    </>
  );
};
