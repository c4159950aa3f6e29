import { View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { VoucherSource } from '@/contract/promotions';
import { appStrings } from '@/core/appStrings';
import { EmptyCart } from '@/core/appTexts/ordering';
import { ZTEmptyCart } from '@/ui/illustrations/ZTEmptyCart';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Vouchers } from '@/vouchers/components/Vouchers';

/** Shown for an empty cart, with a button that leads to the goods, and with the vouchers that an order can earn. */
export const EmptyCartList = ({ screenName }: { screenName: string }) => {
  const { navigateToMerchantHome } = useMerchant();
  return (
    <View>
      <ZTEmptyList
        title={EmptyCart.title}
        message={EmptyCart.message}
        picture={<ZTEmptyCart />}
        displayButton
        buttonLabel={appStrings.ORDER_NOW}
        onButtonPress={() => navigateToMerchantHome()}
      />
      <Vouchers screenName={screenName} source={VoucherSource.NO_CART} containerStyles={styles.vouchers} />
    </View>
  );
};

const styles = { vouchers: { marginTop: 20 } };
