import { type ComponentType, memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { suppliersAccessPointButton, viewMoreMerchantsButton } from '@/goods/rules/merchants/homeMerchants';
import { hasMerchantProductInCart } from '@/goods/rules/merchants/merchantHelpers';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { logoNameOf, toLines } from '@/home/rules/merchantLogo';
import { texts } from '@/home/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { AppSign } from '@/ui/components/AppSign';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { openMerchantTile } from './openMerchantTile';

interface MerchantProps {
  merchant?: Partial<MerchantRecord>;
  imgContainerStyles?: StyleProp<ViewStyle>;
  testID?: string;
  /** The position of the tile, from 0. The first tile opens the start page for ordering, and not a supplier's page. */
  index: number;
}

/** File name of a logo -> the component that draws this logo. */
const localMerchantLogos: Readonly<Record<string, ComponentType<{ size: number }>>> = { 'direct.svg': AppSign };

const logoSize = 62;

const Logo = ({ merchant }: { merchant: Partial<MerchantRecord> }) => {
  const styles = useStyles();
  if (merchant.code === viewMoreMerchantsButton.code) {
    return <FAIcon icon={iconNames.CIRCLE_ARROW_RIGHT} size={28} color={styles.icon.color} />;
  }
  if (merchant.id === suppliersAccessPointButton.id) {
    return <FAIcon icon={iconNames.QR_CODE} size={28} color={styles.icon.color} />;
  }
  const Local = localMerchantLogos[logoNameOf(merchant.image)];
  if (Local) {
    return (
      <View style={styles.local}>
        <Local size={logoSize} />
      </View>
    );
  }
  const source = typeof merchant.image === 'number' ? merchant.image : { uri: merchant.image };
  return <ZTImage isFastImage source={source} resizeMode="cover" customStyles={styles.logo} />;
};

/** A supplier on the home screen, or a tile that leads to more suppliers. */
export const Merchant = memo(({ merchant = {}, imgContainerStyles, testID = '', index }: MerchantProps) => {
  const styles = useStyles();
  const isInCart = useSelector((state) =>
    hasMerchantProductInCart({ merchant, cart: myCartSlice.selectors.objProductList(state as never) }),
  );
  const nudge = useSelector(suggestionProductBlockSlice.selectors.merchantNudge);
  if (!merchant.id) return null;
  const ownNudge = nudge?.merchant_id === merchant.id ? (nudge.text ?? '') : '';
  const note = isInCart ? texts.ADD_MORE : ownNudge;
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      onPress={() => openMerchantTile({ merchant: merchant as MerchantRecord, index, note })}
      accessibilityRole="button"
      accessibilityLabel={[merchant.name, note].filter(Boolean).join(', ')}
      {...getID(testID)}
    >
      <View style={[styles.box, imgContainerStyles]}>
        <Logo merchant={merchant} />
      </View>
      <Text style={styles.name} numberOfLines={3} maxFontSizeMultiplier={1.2}>
        {toLines(merchant.name)}
      </Text>
      {note ? (
        <Text style={styles.note} numberOfLines={2} maxFontSizeMultiplier={1.2}>
          {note}
        </Text>
      ) : null}
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  tile: { width: '25%', alignItems: 'center', paddingHorizontal: 4 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderTertiary,
    overflow: 'hidden',
  },
  logo: { width: logoSize, height: logoSize },
  local: { backgroundColor: theme.primaryBase },
  icon: { color: theme.primaryBase },
  name: {
    ...Typography.semiBoldText,
    marginTop: 6,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.textHigh,
  },
  note: {
    ...Typography.mediumText,
    marginTop: 2,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: theme.accentText,
  },
}));
