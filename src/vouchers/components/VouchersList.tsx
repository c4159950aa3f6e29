import { type ColorValue, ScrollView, useWindowDimensions, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { VoucherSource } from '@/contract/promotions';
import type { ProductRecord, ProductVoucher } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { getMotherProduct } from '@/goods/rules/deals/coupons/productIds';
import { Mission } from '@/rewards/components/Mission';
import type { ProgressBarProps } from '@/rewards/components/ProgressBar';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Voucher } from '@/vouchers/components/card/Voucher';
import { isMission, type MissionEntry } from '@/vouchers/rules/lists/entries';

interface VouchersListProps {
  vouchers: readonly (ProductVoucher | MissionEntry)[];
  source?: ProgressBarProps['source'];
  screenName?: string;
  selectedProducts?: readonly ProductRecord[];
  vouchersListId: string;
  rowsRequired?: number;
  cornerBgColor?: ColorValue;
  onSeeAll: () => void;
}

const inColumns = <T,>(list: readonly T[], rows: number) =>
  Array.from({ length: Math.ceil(list.length / rows) }, (_, column) => list.slice(column * rows, (column + 1) * rows));

/** Each row shows at most this many cards. The other deals are only in the list of all deals. */
const most = 10;

const { HOME, MERCHANT_SELECTION, BUY_LANDING_PAGE, PRODUCT, PRODUCT_CATALOG, E_SERVICES } = VoucherSource;
/** On these screens, a button for all deals follows even a short list. Elsewhere, it needs more than five deals. */
const withButton: readonly (string | undefined)[] = [
  HOME,
  MERCHANT_SELECTION,
  BUY_LANDING_PAGE,
  PRODUCT,
  PRODUCT_CATALOG,
  E_SERVICES,
];

/** The cards of vouchers and missions, side by side. */
export const VouchersList = ({
  vouchers,
  source,
  screenName,
  selectedProducts = [],
  vouchersListId,
  rowsRequired = 1,
  cornerBgColor,
  onSeeAll,
}: VouchersListProps) => {
  const styles = useStyles();
  const style = [styles.card, { width: Math.min(320, useWindowDimensions().width * 0.85) }];
  const shown = { source, screenName, cornerBgColor };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {inColumns(vouchers.slice(0, most * rowsRequired), rowsRequired).map((column, place) => (
        <View key={column[0]?.id} style={styles.column}>
          {column.map((entry, row) => {
            const index = place * rowsRequired + row;
            const id = `${vouchersListId}-${index}`;
            if (isMission(entry)) {
              return <Mission key={entry.id} {...shown} mission={entry} index={index} missionId={id} style={style} />;
            }
            return (
              <Voucher
                key={entry.id}
                {...shown}
                voucher={entry}
                index={index}
                product={entry.product ?? getMotherProduct(selectedProducts, entry.motherProductId)}
                voucherID={id}
                customContainerStyle={style}
              />
            );
          })}
        </View>
      ))}
      {(vouchers.length > 5 || withButton.includes(source)) && (
        <ZTButton
          label={appStrings.VIEW_ALL}
          onPress={onSeeAll}
          buttonStyles={styles.seeAll}
          textStyles={styles.link}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={16} color={styles.link.color} />}
          buttonTestID={`${vouchersListId}-see-all-promos-btn`}
        />
      )}
    </ScrollView>
  );
};

const useStyles = createStyles((theme) => ({
  row: { gap: 8, paddingHorizontal: 14 },
  column: { gap: 8 },
  card: { flexGrow: 1, marginTop: 0, marginRight: 0, marginLeft: 0 },
  seeAll: { ...Containers.rowCenterCenter, gap: 4, paddingHorizontal: 16 },
  link: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
}));
