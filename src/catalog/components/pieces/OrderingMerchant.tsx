import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { getFormattedPesos } from '@/core/values/money';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { activitiesTestIds } from '@/orders/testIds';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface OrderingMerchantProps {
  /** The supplier to show. Without one, it is the supplier whose shop the owner is in. */
  merchant?: Partial<MerchantRecord>;
  showBottomBorder?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  customImage?: StyleProp<ImageStyle>;
  merchantStyles?: StyleProp<TextStyle>;
  merchantNameNumOfLines?: number;
  topText?: string;
  /** The text before the amounts. Without this text, the amounts are hidden. */
  bottomText?: string;
  /** The largest number of lines of `topText` and `bottomText`. */
  numOfLines?: number;
  amount?: number | string;
  amountStyle?: StyleProp<TextStyle>;
  bottomTextStyle?: StyleProp<TextStyle>;
  /** The discount in pesos. If it is above 0, `slashedAmount` is shown too, struck through. */
  totalDiscountFromPromo?: number;
  slashedAmount?: number;
}

const Logo = ({
  merchant,
  customImage,
}: Pick<OrderingMerchantProps, 'customImage'> & { merchant: Partial<MerchantRecord> }) => {
  const theme = useTheme();
  const styles = useStyles();
  const { image, useImageAsIs, genericIcon = '' } = merchant;
  if (genericIcon in illustrationNames) return <ZTIcons icon={illustrationNames.LEDRA_ICON} width={30} height={30} />;
  if (!image) return <FAIcon icon={iconNames.STORE} size={24} color={theme.textMid} />;
  return (
    <ZTImage
      source={useImageAsIs ? (image as ImageSourcePropType) : { uri: String(image) }}
      customStyles={[styles.picture, customImage]}
      resizeMode="cover"
    />
  );
};

/** A supplier, and the amount that the owner pays for its goods. */
export const OrderingMerchant = ({
  merchant: given,
  showBottomBorder = false,
  customStyles,
  customImage,
  merchantStyles,
  merchantNameNumOfLines,
  topText = '',
  bottomText = '',
  numOfLines,
  amount = '',
  amountStyle,
  bottomTextStyle,
  totalDiscountFromPromo = 0,
  slashedAmount = 0,
}: OrderingMerchantProps) => {
  const styles = useStyles();
  const active = useSelector(activeMerchantSlice.selectors.merchant);
  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  const merchant: Partial<MerchantRecord> = given ?? active;
  const id = getID(`${currentScreen}${activitiesTestIds.TRACK_MY_ORDER.ORDER_FROM_MERCHANT}`);
  return (
    <View
      style={[
        styles.row,
        currentScreen === screenNames.PaymentActivity && styles.onPage,
        showBottomBorder && styles.bordered,
        customStyles,
      ]}
    >
      <View style={[styles.logo, !merchant.image && styles.withoutPicture]}>
        <Logo merchant={merchant} customImage={customImage} />
      </View>
      <View style={styles.words}>
        {topText ? (
          <Text style={styles.small} numberOfLines={numOfLines} {...id}>
            {topText}
          </Text>
        ) : null}
        {merchant.name ? (
          <Text style={[styles.name, merchantStyles]} numberOfLines={merchantNameNumOfLines}>
            {merchant.name}
          </Text>
        ) : null}
        {bottomText ? (
          <Text style={[styles.small, bottomTextStyle]} numberOfLines={numOfLines} {...id}>
            {`${bottomText.trimEnd()} `}
            <Text style={[styles.amount, amountStyle]}>{getFormattedPesos(amount)}</Text>{' '}
            {totalDiscountFromPromo > 0 ? <Text style={styles.slashed}>{getFormattedPesos(slashedAmount)}</Text> : null}
          </Text>
        ) : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, width: '100%', backgroundColor: theme.surface },
  onPage: { backgroundColor: theme.backgroundColor },
  bordered: { borderBottomWidth: 1, borderColor: theme.borderTertiary },
  logo: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderTertiary,
    overflow: 'hidden',
  },
  withoutPicture: { width: 44, height: 44 },
  picture: { width: 40, height: 40 },
  words: { flex: 1 },
  small: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  amount: { ...Typography.semiBoldText, fontSize: 11, color: theme.accentText },
  slashed: { ...Typography.ligthText, fontSize: 11, color: theme.textLow, textDecorationLine: 'line-through' },
}));
