import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TOPUP_CATEGORIES } from '@/contract/topUps';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';
import { CategoryIcon } from './CategoryIcon';

interface OptionLogoProps {
  address?: string;
  /** One of `TOPUP_CATEGORIES`. It decides the icon if there is no logo. */
  category?: number;
  size?: number;
}

const { QRPH, BANK_ACCOUNT_ONLINE, CASH_PAYMENT_KAY_SHIPPER, INSTRUCTIONS, OVER_THE_COUNTER } = TOPUP_CATEGORIES;

const icons: Readonly<Record<number, string>> = {
  [QRPH]: iconNames.QR_CODE,
  [INSTRUCTIONS]: iconNames.QR_CODE,
  [BANK_ACCOUNT_ONLINE]: iconNames.BUILDING_COLUMNS,
  [CASH_PAYMENT_KAY_SHIPPER]: iconNames.TRUCK,
  [OVER_THE_COUNTER]: iconNames.BUILDING_COLUMNS,
};

/** The logo of a bank or of a way to top up. */
export const OptionLogo = ({ address = '', category = 0, size = 24 }: OptionLogoProps) => {
  const styles = useStyles();
  if (address.endsWith('.svg')) {
    return <CategoryIcon path={address} iconWidth={17} iconHeight={17} iconContainer={styles.disc} />;
  }
  return (
    <View style={styles.disc} aria-hidden>
      {address ? (
        <ZTImage
          source={{ uri: address }}
          isFastImage
          customStyles={{ width: size, height: size, borderRadius: size / 2 }}
        />
      ) : (
        <FAIcon icon={icons[category] ?? iconNames.CREDIT_CARD} size={20} color={styles.icon.color} />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginRight: 0,
    borderRadius: 20,
    backgroundColor: theme.highlight,
  },
  icon: { color: theme.textPrimary },
}));
