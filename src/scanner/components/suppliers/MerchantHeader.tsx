import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { Payee } from '@/contract/records/payment';
import { QRTypes } from '@/contract/scanner';
import { scanToPayTestIds } from '@/scanner/testIds';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface MerchantHeaderProps {
  merchant: Pick<Payee, 'logo' | 'merchant_name' | 'branch_name' | 'subunit_name' | 'location'>;
  /** Shows a large logo in the middle of the screen, or a small one at the side. */
  isImageCenter?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  qrType?: string;
  testID?: string;
}

const { LOGO, NAME, LOCATION } = scanToPayTestIds.MERCHANT;

/** The supplier that is being paid, with its branch or location. */
export const MerchantHeader = ({
  merchant: { logo, merchant_name = '', branch_name = '', subunit_name = '', location = '' },
  isImageCenter = true,
  containerStyle,
  qrType = QRTypes.SCAN_TO_PAY,
  testID = '',
}: MerchantHeaderProps) => {
  const styles = useStyles();
  const isScanToPay = qrType === QRTypes.SCAN_TO_PAY;
  const branch = [branch_name, subunit_name && `${isImageCenter ? '\n' : ' - '}${subunit_name}`].join('');
  const place = isScanToPay ? branch : qrType === QRTypes.LEDRA_OUTBOUND ? location : '';
  const name = isImageCenter ? styles.name : [styles.smallName, isScanToPay && styles.strong];
  return (
    <View style={[styles.column, containerStyle]}>
      {logo ? (
        <ZTImage
          source={{ uri: logo }}
          customStyles={isImageCenter ? styles.logo : styles.smallLogo}
          resizeMode="cover"
          testID={testID + LOGO}
        />
      ) : (
        <View style={[styles.badge, isImageCenter ? styles.logo : styles.smallLogo]} {...getID(testID + LOGO)}>
          <FAIcon
            icon={isScanToPay ? iconNames.STORE : iconNames.SHOP}
            size={isImageCenter ? 45 : 24}
            color={styles.sign.color}
          />
        </View>
      )}
      <View style={!isImageCenter && styles.words}>
        <Text style={name} numberOfLines={2} {...getID(testID + NAME)}>
          {merchant_name}
        </Text>
        {place ? (
          <Text style={[styles.place, isImageCenter && styles.centred]} {...getID(testID + LOCATION)}>
            {place}
          </Text>
        ) : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  column: { alignItems: 'center', justifyContent: 'center', marginTop: 16, marginBottom: 47 },
  logo: { width: 80, height: 80, borderRadius: 40 },
  smallLogo: { width: 48, height: 48, borderRadius: 12 },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.iconLightBG },
  sign: { color: theme.lightBGHighlight },
  words: { flex: 1, marginLeft: 12 },
  name: { ...Typography.boldText, ...TextSize.header, marginTop: 12, textAlign: 'center', color: theme.textHigh },
  smallName: { ...Typography.regularText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  strong: { ...Typography.boldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  place: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  centred: { textAlign: 'center' },
}));
