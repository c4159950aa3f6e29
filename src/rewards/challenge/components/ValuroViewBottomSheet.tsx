import type { RefObject } from 'react';
import { Text, View } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { SpcProduct } from '@/contract/records/priceChallenge';
import { appStrings } from '@/core/appStrings';
import { useNavigation } from '@/core/useNavigation';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { withWholeSizes } from '@/core/values/textHelpers';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FittingSheet } from '@/ui/components/FittingSheet';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ImageBubbles } from './ImageBubbles';
import { SheetCross } from './SheetCross';

interface ValuroViewBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  product?: SpcProduct;
  label?: string;
  /** Runs when the owner closes the sheet by its button. */
  onSubmit: () => void;
  /** If it is missing, the owner can't change the price. */
  onPressEdit?: () => void;
  screenName: string;
  /** Shows a close icon that opens the home of the challenge. */
  showRightIcon?: boolean;
  buttonTestID?: string;
}

const prefix = ids.VALURO_PRICE_BOTTOM_SHEET_PREFIX;

/** Compares the store's price of a product with the prices in other stores. */
export const ValuroViewBottomSheet = ({
  sheetRef,
  product,
  label = appStrings.OK,
  onSubmit,
  onPressEdit,
  screenName: current_screen_name,
  showRightIcon = false,
  buttonTestID = prefix + ids.SUBMIT_BTN,
}: ValuroViewBottomSheetProps) => {
  const styles = useStyles();
  const navigation = useNavigation();
  const close = () => {
    const about = { popup_name: popUpNames.ValuroBottomSheet, button_name: ButtonNames.Valuro.CLOSE };
    click_popup_button({ parameters: { ...about, current_screen_name } });
    closeBottomSheetByRef(sheetRef);
    const params = { fromScreen: screenNames.ValuroChallengeStart };
    navigation.replace('ValuroStack', { screen: 'ValuroHomeActivity', params });
  };
  const { store_count = 0, max_price, min_price, median_price, store_price } = product ?? {};
  const allPrices = [
    [texts.VIEW_BTM_SHEET_MAX_PRICE_TEXT, max_price],
    [texts.VIEW_BTM_SHEET_MEDIAN_PRICE_TEXT, median_price],
    [texts.VIEW_BTM_SHEET_MIN_PRICE_TEXT, min_price],
  ] as const;
  // As long as no other store has named a price, there is none to show.
  const prices = allPrices.filter(([, price]) => toNumber(price) > 0);
  return (
    <FittingSheet sheetRef={sheetRef} title={texts.YEHEY} testID={prefix}>
      {showRightIcon && <SheetCross onPress={close} testID={prefix + ids.CLOSE_ICON_BTN} />}
      {store_count > 0 && (
        <View style={styles.others}>
          <ImageBubbles />
          <Text style={styles.text}>{texts.VIEW_BTM_SHEET_TITLE(store_count)}</Text>
        </View>
      )}
      <Text style={styles.name}>{withWholeSizes(product?.name)}</Text>
      <View style={styles.prices}>
        {prices.map(([title, price]) => (
          <View key={title} style={styles.line}>
            <Text style={styles.text}>{title}</Text>
            <Text style={styles.price}>{getFormattedPesos(price)}</Text>
          </View>
        ))}
        <View style={[styles.line, styles.own]}>
          <Text style={[styles.ownText, styles.first]}>{texts.YOUR_PRICE_TEXT}</Text>
          <Text style={styles.ownText}>{getFormattedPesos(store_price)}</Text>
          {onPressEdit && (
            <TouchableOpacity
              onPress={onPressEdit}
              hitSlop={14}
              accessibilityRole="button"
              accessibilityLabel={texts.EDIT_PRICE}
              {...getID(prefix + ids.EDIT_ICON_BTN)}
            >
              <FAIcon icon={iconNames.PEN} size={15} color={styles.mark.color} />
            </TouchableOpacity>
          )}
        </View>
      </View>
      <LargeButton
        label={label}
        onPress={() => {
          closeBottomSheetByRef(sheetRef);
          onSubmit();
        }}
        buttonTestID={buttonTestID}
      />
    </FittingSheet>
  );
};

const useStyles = createStyles((theme) => ({
  others: { ...Containers.rowStartCenter, gap: 12 },
  name: { ...Typography.boldText, paddingTop: 8, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  prices: { marginBottom: 12, borderWidth: 1, borderRadius: 12, borderColor: theme.borderTertiary, overflow: 'hidden' },
  line: { ...Containers.rowStartCenter, gap: 12, minHeight: 44, paddingHorizontal: 12 },
  own: { backgroundColor: theme.highlight },
  text: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  price: { ...Typography.semiBoldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  first: { flex: 1 },
  ownText: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  mark: { color: theme.textPrimary },
}));
