import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { DisplayBundleInclusions } from '@/catalog/components/DisplayBundleInclusions';
import { useGetNextActionNudge } from '@/checkout/requests/useGetNextActionNudge';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ParcelItem, ParcelRecord } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { isItemPartOfBundle } from '@/goods/rules/products/items';
import { NextActionNudge } from '@/messages/components/nudge/NextActionNudge';
import { TourHint } from '@/orders/components/tour/TourHint';
import { orderTexts as texts } from '@/orders/orderTexts';
import { parcelItems } from '@/orders/rules/parcelItems';
import { tourTexts } from '@/orders/tourTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ItemRow, ItemsHead } from './ItemRow';

interface ParcelsListProps {
  parcels?: readonly ParcelRecord[];
  testID?: string;
}

/** The ordered items. They are hidden until the owner presses the heading. */
export const ParcelsList = ({ parcels = [], testID = '' }: ParcelsListProps) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const { other_variables, ...nudge } = useGetNextActionNudge(screenNames.OrderInvoiceActivity).nextActionNudge;
  const { cashbackInclusions, cashbackAmount, inStockParcelItems, outOfStockParcelItems } = useMemo(
    () => parcelItems(parcels),
    [parcels],
  );
  const icon = isOpen ? iconNames.CHEVRON_UP : iconNames.DOWN_ARROW;
  return (
    <View {...getID(testID)}>
      <View style={styles.head}>
        <TourHint step={storageKeys.ORDER_TRACK_SHOW_ORDER_SUMMARY} text={tourTexts.SUMMARY_HINT}>
          <TouchableOpacity
            style={styles.heading}
            onPress={() => setOpen(!isOpen)}
            accessibilityRole="button"
            aria-expanded={isOpen}
            {...getID(`${testID}-${icon}`)}
          >
            <Text style={styles.title}>{texts.ORDER_SUMMARY}</Text>
            <FAIcon icon={icon} size={16} color={styles.toggle.color} />
          </TouchableOpacity>
        </TourHint>
      </View>
      {isOpen && (
        <>
          <ItemsHead />
          {cashbackInclusions.length > 0 && <CashbackBlock items={cashbackInclusions} amount={cashbackAmount} />}
          {inStockParcelItems.map((item, index) => (
            // A product can be in two lines, for example alone and in a bundle.
            <View key={`${item.product_id}-${index}`}>
              <ItemRow item={item} />
              <DisplayBundleInclusions isOrder bundle={item} />
            </View>
          ))}
          {outOfStockParcelItems.length > 0 && (
            <>
              <Unavailable items={outOfStockParcelItems} />
              <NextActionNudge
                nextActionNudgeObject={nudge}
                nextActionOtherVariables={other_variables}
                screenName={screenNames.OrderInvoiceActivity}
              />
            </>
          )}
        </>
      )}
    </View>
  );
};

const CashbackBlock = ({ items, amount }: { items: readonly ParcelItem[]; amount: number }) => {
  const styles = useStyles();
  return (
    <>
      <ItemRow isStrong item={{ name: appStrings.CASHBACK_BUNDLE, quantity: 1, amount: { value: String(amount) } }} />
      <View style={styles.inclusions}>
        <Text style={styles.note}>{texts.INCLUSIONS}</Text>
        {items.map((item) => (
          <ItemRow key={item.product_id} item={item} isInclusion />
        ))}
        <Text style={styles.note}>
          <Text style={styles.noteMark}>{texts.NOTE} </Text>
          {texts.PACKAGED_SEPARATELY}
        </Text>
      </View>
    </>
  );
};

const Unavailable = ({ items }: { items: readonly ParcelItem[] }) => {
  const styles = useStyles();
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.dividerText}>{texts.TEMPORARILY_UNAVAILABLE}</Text>
        <View style={styles.line} />
      </View>
      {items.map((item, index) => (
        <Text key={`oos-${item.product_id}-${index}`} style={styles.missing} numberOfLines={1}>
          {isItemPartOfBundle(item) ? `${texts.FROM_BUNDLE} ` : ''}
          {item.name}
        </Text>
      ))}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  head: { marginHorizontal: -8 },
  heading: { ...Containers.rowBetweenCenter, minHeight: 44, paddingHorizontal: 8 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  toggle: { color: theme.primaryBase },
  inclusions: {
    marginVertical: 4,
    marginHorizontal: -6,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: theme.highlight,
  },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  noteMark: { fontFamily: Typography.semiBoldText.fontFamily },
  divider: { ...Containers.rowCenterCenter, gap: 10, marginTop: 12, marginBottom: 4 },
  line: { flex: 1, height: 1, backgroundColor: theme.borderTertiary },
  dividerText: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textMid },
  missing: { ...Typography.regularText, ...TextSize.row, paddingVertical: 4, color: theme.textLow },
}));
