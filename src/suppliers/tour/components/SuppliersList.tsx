import { Text } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { PaySupplier } from '@/contract/records/supplier';
import { navigate } from '@/core/navigation';
import { SupplierRow } from '@/suppliers/components/SupplierRow';
import type { useGetPaySuppliers } from '@/suppliers/requests/useGetPaySuppliers';
import { type SupplierSection, toRows } from '@/suppliers/rules/supplierSections';
import { supplierTexts } from '@/suppliers/texts';
import { mostFavourites } from '@/suppliers/tour/rules/favourites';
import { awarenessTestIds } from '@/suppliers/tour/testIds';
import { tourTexts as texts } from '@/suppliers/tour/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import { ListHeading } from '@/ui/lists/ListHeading';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface SuppliersListProps {
  loaded: ReturnType<typeof useGetPaySuppliers>['loaded'];
  suppliers?: readonly SupplierSection[];
  preferredSuppliers: readonly PaySupplier[];
  setPreferredSuppliers: (supplier: PaySupplier) => void;
}

const current_screen_name = screenNames.Ld2Awareness.SelectFavouriteSuppliers;
const { SUPPLIERS_LIST, SUPPLIERS_LIST_CHECKBOX } = awarenessTestIds.PREFERRED_SUPPLIERS;

const onPressMissing = () => {
  click_button({ parameters: { current_screen_name, button_name: ButtonNames.Ld2Awareness.NO_SUPPLIERS_LIST } });
  navigate('NoSupplierFound');
};

/** Lets the owner choose their favourite suppliers. */
export const SuppliersList = ({
  loaded,
  suppliers = [],
  preferredSuppliers,
  setPreferredSuppliers,
}: SuppliersListProps) => {
  const styles = useStyles();
  const isFull = preferredSuppliers.length === mostFavourites;
  return (
    <LoadedList
      loaded={loaded}
      data={toRows(suppliers)}
      extraData={preferredSuppliers}
      keyExtractor={(row) => ('heading' in row ? row.heading : String(row.supplier.sid))}
      renderItem={({ item }) => {
        if ('heading' in item) return <ListHeading title={item.heading} />;
        const { supplier, index } = item;
        const isChosen = preferredSuppliers.some(({ sid }) => sid === supplier.sid);
        return (
          <SupplierRow
            name={supplier.name}
            image={supplier.image}
            hasLine={index > 0}
            style={isFull && !isChosen && styles.dimmed}
            testID={`${SUPPLIERS_LIST}-${index}`}
            action={
              <TouchableOpacity
                style={styles.box}
                activeOpacity={0.8}
                accessibilityRole="checkbox"
                aria-checked={isChosen}
                accessibilityLabel={supplier.name}
                onPress={() => setPreferredSuppliers(supplier)}
                {...getID(`${SUPPLIERS_LIST_CHECKBOX}-${index}`)}
              >
                <FAIcon
                  icon={isChosen ? getSolidIcon(iconNames.SQUARE_CHECK) : getRegularIcon(iconNames.SQUARE)}
                  size={24}
                  color={isChosen ? styles.check.color : styles.square.color}
                />
              </TouchableOpacity>
            }
          />
        );
      }}
      ListFooterComponent={
        <TouchableOpacity
          style={styles.missing}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={onPressMissing}
        >
          <Text style={styles.missingLabel}>{texts.DIDNT_FIND_SUPPLIERS}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.missingLabel.color} />
        </TouchableOpacity>
      }
      empty={<ZTEmptyList message={texts.NO_SUCH_SUPPLIER} />}
      failedText={supplierTexts.SUPPLIERS_NOT_LOADED}
    />
  );
};

const useStyles = createStyles((theme) => ({
  dimmed: { opacity: 0.2 },
  box: { ...Containers.columnCenterCenter, width: 44, height: 44, marginRight: -10 },
  check: { color: theme.positiveBase },
  square: { color: theme.textLow },
  missing: { ...Containers.rowCenterCenter, gap: 8, minHeight: 44, marginVertical: 12 },
  missingLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
}));
