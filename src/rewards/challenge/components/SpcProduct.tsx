import { memo } from 'react';
import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { SpcProduct as ChallengeProduct } from '@/contract/records/priceChallenge';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { withWholeSizes } from '@/core/values/textHelpers';
import { CardButton } from '@/goods/components/CardButton';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface FigureProps {
  label: string;
  price: string;
  testID: string;
}

const Figure = ({ label, price, testID }: FigureProps) => {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <Text style={styles.price} {...getID(testID)}>
        {price}
      </Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};

interface SpcProductProps {
  product: ChallengeProduct;
  /**
   * If true, the price in other stores is visible before the owner has added the store's own price. A button then lets
   * the owner add it.
   */
  forceDisplayPrice?: boolean;
  onViewPriceDetails: (product: ChallengeProduct) => void;
  onAddPriceDetails: (product: ChallengeProduct) => void;
  testIdPrefix?: string;
  screenName: string;
}

/** A product of the challenge. It shows the price in other stores after the owner has added the store's own price. */
export const SpcProduct = memo(
  ({
    product,
    forceDisplayPrice = false,
    onViewPriceDetails,
    onAddPriceDetails,
    testIdPrefix = '',
    screenName: current_screen_name,
  }: SpcProductProps) => {
    const styles = useStyles();
    const { image, name, store_price, median_price, default_price } = product;
    const isPriced = toNumber(store_price) > 0;
    const report = (button: string) => click_button({ parameters: { 'Button Name': button, current_screen_name } });
    // The service may not know a price. Before the owner has added the store's own price, it may also be hidden.
    const othersPrice = toNumber(isPriced ? median_price : forceDisplayPrice && default_price);
    const card = { style: styles.card, ...getID(testIdPrefix + ids.PRODUCT_CARD) };
    const content = (
      <>
        <ZTImage source={{ uri: image }} customStyles={styles.picture} />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text style={styles.name} numberOfLines={lineLimit(3)}>
              {withWholeSizes(name)}
            </Text>
            {isPriced && (
              <TouchableOpacity
                onPress={() => {
                  report(ButtonNames.INFO_ICON);
                  onViewPriceDetails(product);
                }}
                hitSlop={15}
                accessibilityRole="button"
                accessibilityLabel={texts.SEE_PRICES}
                {...getID(testIdPrefix + ids.CHEVRON_ICON)}
              >
                <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.chevron.color} />
              </TouchableOpacity>
            )}
          </View>
          <View style={[styles.line, styles.prices]}>
            {isPriced && (
              <>
                <Figure
                  label={texts.YOUR_PRICE_TEXT}
                  price={getFormattedPesos(store_price)}
                  testID={testIdPrefix + ids.MY_PRICE_AMOUNT_TXT}
                />
                <View style={styles.divider} />
              </>
            )}
            <Figure
              label={texts.OTHERS_PRICE_TEXT}
              price={othersPrice ? getFormattedPesos(othersPrice) : `${appStrings.PESOS} ??.00`}
              testID={testIdPrefix + ids.PRICE_OF_OTHERS_AMOUNT_TXT}
            />
            {forceDisplayPrice && !isPriced && (
              <CardButton
                label={texts.ADD_PRICE_TO_SEE_OTHERS}
                icon={iconNames.PLUS}
                onPress={() => {
                  report(ButtonNames.ADD_PRICE_BUTTON);
                  onAddPriceDetails(product);
                }}
                buttonTestID={testIdPrefix + ids.ADD_PRICE_BTN}
              />
            )}
          </View>
        </View>
      </>
    );
    // If the store hasn't priced the product, a press on the card does nothing. Use a `View` then, because a disabled
    // card would also disable the button inside it.
    return isPriced ? (
      <TouchableOpacity {...card} activeOpacity={0.5} onPress={() => onViewPriceDetails(product)}>
        {content}
      </TouchableOpacity>
    ) : (
      <View {...card}>{content}</View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  picture: { width: 72, height: 72, borderRadius: 8 },
  words: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // If the card is too narrow, its button moves below the price.
  prices: { flexWrap: 'wrap' },
  name: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textHigh },
  chevron: { color: theme.textDisabled },
  figure: { flexGrow: 1 },
  price: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: theme.borderTertiary },
}));
