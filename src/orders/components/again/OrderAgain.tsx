import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ParcelRecord } from '@/contract/records/order';
import { navigate } from '@/core/navigation';
import { againTexts as texts } from '@/orders/againTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';

interface OrderAgainProps {
  merchantId?: string;
  /** Only the products of the first parcel are ordered again. */
  parcels: readonly ParcelRecord[];
  orderId?: string;
  testID?: string;
}

/** A button for ordering the same products again. */
export const OrderAgain = ({ merchantId = '', parcels, orderId = '', testID }: OrderAgainProps) => {
  const press = () => {
    click_button({
      parameters: {
        merchant_id: merchantId,
        'Button Name': ButtonNames.ORDER_AGAIN,
        order_id: orderId,
        current_screen_name: screenNames.OrderInvoiceActivity,
      },
    });
    const productIds = (parcels[0]?.items ?? []).flatMap(({ product_id }) => product_id ?? []);
    navigate('PreviouslyOrderedItems', { productIds, merchantId });
  };
  return <LargeButton label={texts.ORDER_AGAIN} onPress={press} buttonTestID={testID} />;
};
