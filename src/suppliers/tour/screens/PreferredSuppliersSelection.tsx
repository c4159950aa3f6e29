import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { PaySupplier } from '@/contract/records/supplier';
import type { ScreenProps } from '@/core/feature';
import { SupplierSearch } from '@/suppliers/components/SupplierSearch';
import { useGetPaySuppliers } from '@/suppliers/requests/useGetPaySuppliers';
import { updateSuppliers } from '@/suppliers/rules/supplierSections';
import { SuppliersList } from '@/suppliers/tour/components/SuppliersList';
import { TourFrame } from '@/suppliers/tour/components/TourFrame';
import { UnlockPaySuppliersBottomSheet } from '@/suppliers/tour/components/UnlockPaySuppliersBottomSheet';
import { toggleFavourite } from '@/suppliers/tour/rules/favourites';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

const screenName = screenNames.Ld2Awareness.SelectFavouriteSuppliers;
const { SEARCH_INPUT, SAVE_SUPPLIER } = awarenessTestIds.PREFERRED_SUPPLIERS;

/** Asks for the owner's favourite suppliers. The question only introduces the tour, so the answer isn't saved. */
const PreferredSuppliersSelection = ({ navigation }: ScreenProps<'PreferredSuppliersSelection'>) => {
  const [searchText, setSearchText] = useState('');
  const [chosen, setChosen] = useState<readonly PaySupplier[]>([]);
  const sheet = useRef<BottomSheet>(null);
  const { loaded, popularSuppliers, outboundSuppliers } = useGetPaySuppliers();
  const sections = useMemo(
    () => updateSuppliers(searchText, popularSuppliers, outboundSuppliers),
    [searchText, popularSuppliers, outboundSuppliers],
  );

  const onPressSave = () => {
    const button_name = ButtonNames.Ld2Awareness.SAVE_AND_CONTINUE;
    click_button({ parameters: { current_screen_name: screenName, button_name } });
    showBottomSheetByRef(sheet);
  };
  return (
    <TourFrame
      screenName={screenName}
      step={1}
      title={texts.SAANG_SUPPLIERS}
      description={texts.FAVOURITE_UPTO_THREE_SUPPLIERS}
    >
      <SupplierSearch onSearch={setSearchText} placeholder={texts.SEARCH_A_SUPPLIER} testID={SEARCH_INPUT} />
      <View style={styles.list}>
        <SuppliersList
          loaded={loaded}
          suppliers={sections}
          preferredSuppliers={chosen}
          setPreferredSuppliers={(supplier) => setChosen((before) => toggleFavourite(before, supplier))}
        />
      </View>
      <ScreenFoot>
        <LargeButton
          label={texts.SAVE_SUPPLIER}
          onPress={onPressSave}
          isDisabled={!chosen.length}
          buttonTestID={SAVE_SUPPLIER}
        />
      </ScreenFoot>
      <UnlockPaySuppliersBottomSheet
        ref={sheet}
        handleCloseBottomSheet={() => {
          closeBottomSheetByRef(sheet);
          navigation.navigate('GoToSuppliers');
        }}
      />
    </TourFrame>
  );
};

export default PreferredSuppliersSelection;

const styles = { list: { flex: 1 } };
