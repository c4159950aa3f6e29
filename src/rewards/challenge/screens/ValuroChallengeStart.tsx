import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { SpcProduct } from '@/contract/records/priceChallenge';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ChallengeBanner } from '@/rewards/challenge/components/ChallengeBanner';
import { ValuroAddPrice } from '@/rewards/challenge/components/ValuroAddPrice';
import { ValuroEditBottomSheet } from '@/rewards/challenge/components/ValuroEditBottomSheet';
import { ValuroViewBottomSheet } from '@/rewards/challenge/components/ValuroViewBottomSheet';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { skuType } from '@/rewards/requests/getStoreSkus';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const current_screen_name = screenNames.ValuroChallengeStart;
const popup_name = popUpNames.ValuroBottomSheet;

/** Asks the owner to add a first price, for a product that most stores sell. */
const ValuroChallengeStart = ({ route, navigation }: ScreenProps<'ValuroChallengeStart'>) => {
  const [product, setProduct] = useState<SpcProduct>();
  const viewSheet = useRef<BottomSheet>(null);
  const editSheet = useRef<BottomSheet>(null);
  const { popularSku } = route.params;

  const onProductUpdated = (updated: SpcProduct) => {
    if (product) closeBottomSheetByRef(editSheet);
    setProduct(updated);
    view_popup({ parameters: { popup_name, product_id: updated.id, mode: 'VIEW', current_screen_name } });
    showBottomSheetByRef(viewSheet);
  };
  const report = (button_name: string) =>
    click_popup_button({ parameters: { popup_name, button_name, current_screen_name } });
  const openHome = (params: { showWeeklyChallenge?: boolean } = {}) =>
    navigation.replace('ValuroStack', {
      screen: 'ValuroHomeActivity',
      params: { fromScreen: current_screen_name, ...params },
    });
  const viewMore = () => {
    report(ButtonNames.Valuro.NEXT_ITEM);
    setTTIStartTime({ key: storageKeys.TTI_START_VALURO });
    openHome({ showWeeklyChallenge: true });
  };
  return (
    <SimpleTemplate
      headerTitle={appStrings.PRICE_CHALLENGE}
      showCartButton={false}
      screenName={current_screen_name}
      otherViewScreenParams={{ product_id: product?.id }}
      testID={ids.VALURO_PREFIX}
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ChallengeBanner text={texts.VL_INSTRUCTION_TEXT} />
        {popularSku && (
          <ValuroAddPrice product={popularSku} type={skuType.popular} onProductUpdated={onProductUpdated} />
        )}
      </ScrollView>
      <ValuroViewBottomSheet
        showRightIcon
        sheetRef={viewSheet}
        product={product}
        label={texts.VIEW_MORE_PRODUCTS}
        onSubmit={viewMore}
        onPressEdit={() => {
          report(ButtonNames.Valuro.EDIT);
          showBottomSheetByRef(editSheet);
        }}
        screenName={current_screen_name}
      />
      <ValuroEditBottomSheet
        sheetRef={editSheet}
        product={product}
        onProductUpdated={onProductUpdated}
        onClose={openHome}
        screenName={current_screen_name}
      />
    </SimpleTemplate>
  );
};

export default ValuroChallengeStart;

const styles = { content: { gap: 8, padding: 14 } };
