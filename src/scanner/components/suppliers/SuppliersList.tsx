import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { ScanToPayMerchant } from '@/contract/records/supplier';
import { ledraScreenTestIds } from '@/credit/testIds';
import { scannerTexts as texts } from '@/scanner/texts';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const ids = ledraScreenTestIds.SCAN_TO_PAY;

interface SuppliersListProps {
  suppliers?: readonly ScanToPayMerchant[];
  isOnboarded?: boolean;
  testID: string;
}

/** The suppliers that accept payments by code. This list doesn't scroll by itself, because the page around it does. */
export const SuppliersList = ({ suppliers = [], isOnboarded = false, testID }: SuppliersListProps) => {
  const styles = useStyles();
  return (
    <>
      <View style={[styles.heading, isOnboarded && styles.lower]} {...getID(testID + ids.SUPPLIERS_BODY)}>
        <Text style={styles.title}>{texts.SAAN_MAGAGAMIT_ANG_SCAN_TO_PAY}</Text>
        <Text style={styles.line}>{texts.AVAILABLE_SA_MGA_SUMUSUNOD_NA_SUPPLIERS}</Text>
      </View>
      <View style={styles.list} {...getID(testID + ids.SUPPLIERS_LIST)}>
        {suppliers.map(({ id, logo, merchant_name }) => (
          <View key={id} style={styles.row} {...getID(testID + ids.SUPPLIER)}>
            {logo ? (
              <ZTImage source={{ uri: logo }} customStyles={styles.logo} resizeMode="contain" />
            ) : (
              <View style={[styles.logo, styles.badge]}>
                <FAIcon icon={iconNames.STORE} size={24} color={styles.sign.color} />
              </View>
            )}
            <Text style={styles.name}>{merchant_name}</Text>
          </View>
        ))}
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { marginTop: 12, paddingHorizontal: 24 },
  lower: { marginTop: 24 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  line: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  list: { gap: 12, paddingTop: 12, paddingHorizontal: 24 },
  row: { ...Containers.rowStartCenter, gap: 12 },
  logo: { width: 48, height: 48, borderRadius: 12 },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.iconLightBG },
  sign: { color: theme.lightBGHighlight },
  name: { ...Typography.mediumText, ...TextSize.lead, flex: 1, color: theme.textHigh },
}));
