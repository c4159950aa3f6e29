import type { Ref } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { texts } from '@/catalog/bundleTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { getDisplayAmount } from '@/core/values/money';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Expandable } from '@/ui/components/Expandable';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Separator } from '@/ui/components/Separator';
import { ZTImage } from '@/ui/components/ZTImage';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { imageAssetNames } from '@/ui/theme/themeImages';

const THINGS_TO_REMEMBER = [
  { icon: iconNames.CART_SHOPPING, label: texts.THINGS_TO_REMEMBER1 },
  { icon: iconNames.BOXES_STACKED, label: texts.THINGS_TO_REMEMBER2 },
] as const;

const MORE_INFORMATION_TERMS = [
  { label: texts.BUNDLE_TERMS1, subLabel: texts.BUNDLE_TERMS1_SUB_TEXT },
  { label: texts.BUNDLE_TERMS2, subLabel: texts.BUNDLE_TERMS2_SUB_TEXT },
] as const;

const Content = ({ bundle, onClose }: { bundle: Partial<ProductRecord>; onClose: () => void }) => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.bar}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={appStrings.CLOSE}
            hitSlop={12}
            onPress={onClose}
          >
            <FAIcon icon={iconNames.CLOSE} size={20} color={theme.textHigh} />
          </TouchableOpacity>
          <Text style={styles.title}>{texts.BUNDLE_TERMS_HEADER}</Text>
        </View>
        <Text style={styles.heading}>{texts.BUNDLE_INCLUSIONS_HEADER}</Text>
        <View style={styles.items}>
          {bundle.bundleProducts?.map(({ id, image = '', quantity = 1, display_name = '', price }) => (
            <View key={id} style={styles.item}>
              <ZTImage
                source={image.includes('http') ? { uri: image } : null}
                imageFile={imageAssetNames.UNAVAILABLE_SKU}
                customStyles={styles.picture}
              />
              <View style={styles.words}>
                <Text style={styles.itemName}>{`${quantity}x ${display_name}`}</Text>
                <Text style={styles.price}>{getDisplayAmount(price)}</Text>
              </View>
            </View>
          ))}
        </View>
        <Text style={styles.heading}>{texts.BUNDLE_THINGS_TO_REMEMBER}</Text>
        {THINGS_TO_REMEMBER.map(({ icon, label }) => (
          <View key={icon} style={styles.item}>
            <View style={styles.badge}>
              <FAIcon icon={icon} size={20} color={theme.textPrimary} />
            </View>
            <Text style={[styles.reminder, styles.words]}>{label}</Text>
          </View>
        ))}
        <Separator type="big" color={theme.backgroundColor} />
        <Text style={styles.heading}>{texts.MORE_INFORMATION}</Text>
        {MORE_INFORMATION_TERMS.map(({ label, subLabel }) => (
          <Expandable key={label} title={label}>
            <Text style={styles.term}>{subLabel}</Text>
          </Expandable>
        ))}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={texts.BUNDLE_TERMS_BUTTON}
          iconComponent={<FAIcon icon={iconNames.THUMBS_UP} size={20} color={theme.colorBGTextHigh} />}
          onPress={onClose}
        />
      </ScreenFoot>
    </View>
  );
};

/** A sheet with the terms of a bundle. The parent component opens the sheet with `ref`. */
export const BundleTerms = ({ ref, bundle }: { ref?: Ref<BottomSheet>; bundle: Partial<ProductRecord> }) => {
  const sheet = useOwnRef(ref);
  const close = () => {
    closeBottomSheetByRef(sheet);
    click_button({
      parameters: {
        current_screen_name: screenHistory().currentScreen,
        ButtonName: ButtonNames.BundleSKU.CloseTerms,
      },
    });
  };
  return (
    <ZTBottomSheet isBare ref={sheet} maxHeight={700}>
      <Content bundle={bundle} onClose={close} />
    </ZTBottomSheet>
  );
};
BundleTerms.displayName = 'Bundle Terms';

const row = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;

const useStyles = createStyles((theme) => ({
  sheet: { flex: 1 },
  content: { gap: 12, padding: 14, paddingTop: 20 },
  bar: { ...row, minHeight: 28 },
  title: {
    ...Typography.semiBoldText,
    flex: 1,
    paddingRight: 32,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.textHigh,
  },
  heading: { ...Typography.boldText, ...TextSize.lead, marginTop: 4, color: theme.textHigh },
  items: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  item: row,
  picture: { width: 48, height: 48, borderRadius: 8 },
  words: { flex: 1 },
  itemName: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.textHigh },
  price: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.primaryBG3Color,
  },
  reminder: { ...Typography.mediumText, ...TextSize.row, color: theme.textMid },
  term: {
    ...Typography.regularText,
    ...TextSize.text,
    padding: 12,
    paddingLeft: 20,
    borderRadius: 8,
    color: theme.textMid,
    backgroundColor: theme.highlight,
  },
}));
