import { useEffect } from 'react';
import { View } from 'react-native';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { openCartFrom } from '@/cart/components/cartButton/openCart';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useVoucher } from '@/vouchers/components/details/useVoucher';
import { openAllDeals, VoucherBody } from '@/vouchers/components/details/VoucherBody';
import { testIds } from '@/vouchers/testIds';
import { texts } from '@/vouchers/texts';

const screenName = screenNames.Vouchers.VoucherDetailsActivity;
const openCart = openCartFrom(screenName);

/** One deal: the store's progress, how long the deal is valid, and how to get it. */
const VoucherDetails = ({ route: { params } }: ScreenProps<'VoucherDetails'>) => {
  const { voucher: given, id = '' } = params;
  const loaded = useVoucher(String(given?.promotion_id ?? id), given);
  const isThere = loaded.status === 'loaded';
  useEffect(() => {
    if (!isThere) return;
    callTTIEvent({
      startTimeToInteractionKey: storageKeys.TTI_START_VOUCHER_DETAILS_ACTIVITY,
      shouldRemoveTTIKey: true,
      current_screen_name: screenName,
      previousScreenName: screenHistory().previousScreen,
    });
  }, [isThere]);
  return (
    <SimpleTemplate
      headerTitle={texts.DEAL}
      screenName={screenName}
      testID={testIds.VOUCHER_DETAILS_SCREEN.CART_BTN}
      onPressCartButton={openCart}
    >
      <LoadedView loaded={loaded} failedText={texts.DEAL_NOT_LOADED} style={waiting}>
        {(voucher) =>
          voucher ? (
            <VoucherBody voucher={voucher} />
          ) : (
            <View style={waiting}>
              <ZTEmptyList
                message={texts.DEAL_HAS_ENDED}
                displayButton
                buttonLabel={texts.SEE_ALL_DEALS}
                onButtonPress={openAllDeals}
              />
            </View>
          )
        }
      </LoadedView>
    </SimpleTemplate>
  );
};

export default VoucherDetails;

const waiting = { flex: 1, padding: 14 };
