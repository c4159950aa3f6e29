import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { useViewComponentTTI } from '@/analytics/timing';
import { EmptyCartList } from '@/cart/components/checkout/EmptyCartList';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { testIds } from '@/checkout/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { Spacing } from '@/ui/styles/spacing';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { DealsMissing } from '@/vouchers/components/DealsMissing';

const screenName = screenNames.ConfirmOrderActivity;

interface ConfirmFrameProps {
  children: ReactNode;
  /** True if the cart has no goods for this order. */
  isEmpty: boolean;
  merchantId?: string;
  onEditCart: () => void;
}

/** The screen where the owner checks an order and can still change the cart. */
export const ConfirmFrame = ({ children, isEmpty, merchantId, onEditCart }: ConfirmFrameProps) => {
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: storageKeys.TTI_START_CONFIRM_ORDER_ACTIVITY,
    shouldRemoveTTIKey: true,
  });
  const editCart = () => {
    const parameters = {
      'Button Name': ButtonNames.OrderConfirm.EDIT_CART,
      merchantId,
      current_screen_name: screenName,
    };
    click_button({ parameters });
    onEditCart();
  };
  return (
    <SimpleTemplate
      headerTitle={texts.CHECK_ORDER}
      screenName={screenName}
      showCartButton={false}
      showCustomButton
      customButtonProps={{
        iconName: iconNames.PEN,
        text: texts.EDIT_CART,
        onPress: editCart,
        testID: testIds.CONFIRM_ORDER_SCREEN.EDIT_CART,
      }}
    >
      {isEmpty ? (
        <ScrollView contentContainerStyle={styles.empty}>
          <EmptyCartList screenName={screenName} />
        </ScrollView>
      ) : (
        <>
          <DealsMissing />
          {children}
        </>
      )}
    </SimpleTemplate>
  );
};

const styles = { empty: { paddingVertical: Spacing.larger } };
