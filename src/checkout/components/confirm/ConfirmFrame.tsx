import type { ReactNode } from 'react';
import { click_button } from '@/analytics/events/popups';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { testIds } from '@/checkout/testIds';
import { ButtonNames } from '@/contract/buttonNames';
import { iconNames } from '@/contract/iconNames';
import { screenNames } from '@/contract/screenNames';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.ConfirmOrderActivity;

interface ConfirmFrameProps {
  children: ReactNode;
  merchantId?: string;
  onEditCart: () => void;
}

/** The last look at an order, from which its cart can still be changed. */
export const ConfirmFrame = ({ children, merchantId, onEditCart }: ConfirmFrameProps) => {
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
      {children}
    </SimpleTemplate>
  );
};
