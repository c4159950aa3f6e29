import { useRef } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { texts } from '@/catalog/bundleTexts';
import { BottomSheets } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { ParcelItem } from '@/contract/records/order';
import type { BundleItem, ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { getRoundedPrice, numberWithCommas, roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { withSize } from '@/core/values/textHelpers';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';
import { BundleTerms } from './BundleTerms';

interface DisplayBundleInclusionsProps {
  /** The bundle, from the catalog or from an order. */
  bundle?: Partial<ProductRecord> | ParcelItem;
  containerStyles?: StyleProp<ViewStyle>;
  isOrder?: boolean;
}

const columns = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  name: { flex: 9 },
  number: { flex: 4, textAlign: 'right' },
  total: { flex: 6, textAlign: 'right' },
});

/**
 * A row for one product of a bundle, in the details of an order. Its columns are as wide as those of the order's other
 * rows.
 */
export const renderOrderBundleItem = ({ product_id, name, quantity = 0, amount }: ParcelItem, theme: Palette) => {
  const value = toNumber(amount?.value);
  const text = { ...Typography.semiBoldText, ...TextSize.note, color: theme.lightBGLow };
  return (
    <View key={product_id} style={columns.row}>
      <Text style={[text, columns.name]} numberOfLines={2}>
        {name}
      </Text>
      <Text style={[text, columns.number]}>{quantity > 0 ? roundNumberToTwoDecimals(value / quantity) : ''}</Text>
      <Text style={[text, columns.number]}>{quantity}</Text>
      <Text style={[text, columns.total]}>{numberWithCommas(getRoundedPrice(value))}</Text>
    </View>
  );
};

export const renderProductBundleItem = (item: BundleItem & { size?: string }, theme: Palette) => {
  const { id, quantity = 1, price, display_name = '', size } = item;
  const name = withSize(display_name, size);
  return (
    <Text key={id} style={{ ...Typography.regularText, ...TextSize.row, color: theme.lightBGMid }}>
      {`${quantity}x ${toNumber(price) ? '' : appStrings.FREE_ALL_CAPS} ${name}`.replace('  ', ' ')}
    </Text>
  );
};

export const DisplayBundleInclusions = ({
  bundle = {},
  containerStyles,
  isOrder = false,
}: DisplayBundleInclusionsProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const terms = useRef<BottomSheet>(null);
  if (isEmpty(bundle.bundleProducts)) return null;

  if (isOrder)
    return (
      <View style={[styles.block, containerStyles]}>
        <Text style={styles.title}>{texts.BUNDLE_INCLUSIONS}</Text>
        {(bundle as ParcelItem).bundleProducts?.map((item) => renderOrderBundleItem(item, theme))}
        <Text style={styles.note}>
          <Text style={styles.noteMark}>{texts.NOTE}</Text> {appStrings.ITEMS_MAY_BE_PACKAGED_SEPARATELY}
        </Text>
      </View>
    );

  const showTerms = () => {
    const current_screen_name = screenHistory().currentScreen;
    click_button({ parameters: { current_screen_name, ButtonName: ButtonNames.BundleSKU.ViewTerms } });
    view_popup({ parameters: { popUp: BottomSheets.BUNDLE_TERMS, current_screen_name } });
    showBottomSheetByRef(terms);
  };
  const product = bundle as Partial<ProductRecord>;
  return (
    <View style={[styles.block, containerStyles]}>
      <Text style={styles.title}>{texts.INCLUSIONS}</Text>
      {product.bundleProducts?.map((item) => renderProductBundleItem(item, theme))}
      <ZTButton
        label={texts.VIEW_BUNDLE_TERMS}
        iconComponent={<FAIcon icon={iconNames.CIRCLE_INFO} size={16} color={theme.lightBGMid} />}
        buttonStyles={styles.button}
        textStyles={styles.title}
        hitSlop={4}
        onPress={showTerms}
      />
      <BundleTerms ref={terms} bundle={product} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { width: '100%', gap: 4, padding: 12, borderRadius: 12, backgroundColor: theme.lightBGSelected },
  title: { ...Typography.semiBoldText, ...TextSize.row, color: theme.lightBGMid },
  note: {
    ...Typography.regularText,
    ...TextSize.note,
    marginTop: 4,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: `${theme.lightBGLow}33`,
    color: theme.lightBGLow,
  },
  noteMark: { fontFamily: Typography.semiBoldText.fontFamily },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 36 },
}));
