import { Text, View } from 'react-native';
import { select_merchant } from '@/analytics/events/browsing';
import { click_button } from '@/analytics/events/popups';
import { navigateToMerchantListingPage } from '@/catalog/components/merchants/openMerchants';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { suppliersAccessPointButton, viewMoreMerchantsButton } from '@/goods/rules/merchants/homeMerchants';
import { openSupplierScanner } from '@/suppliers/components/openPaySuppliers';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface MerchantCardProps {
  merchant: MerchantRecord;
  selectedMerchantId?: string;
  screenName?: string;
}

const isMoreTile = ({ code }: MerchantRecord) => code === viewMoreMerchantsButton.code;
const isSuppliersTile = ({ id }: MerchantRecord) => id === suppliersAccessPointButton.id;

const Picture = ({ merchant }: { merchant: MerchantRecord }) => {
  const theme = useTheme();
  const styles = useStyles();
  if (isMoreTile(merchant)) return <FAIcon icon={iconNames.CIRCLE_ARROW_RIGHT} size={24} color={theme.textLow} />;
  if (isSuppliersTile(merchant)) return <FAIcon icon={iconNames.QR_CODE} size={24} color={theme.textLow} />;
  return (
    <ZTImage
      isFastImage
      source={{ uri: String(merchant.image ?? '') }}
      customStyles={styles.picture}
      resizeMode="cover"
    />
  );
};

/** A supplier, or a tile that leads to more suppliers. */
export const MerchantCard = ({ merchant, selectedMerchantId = '', screenName = '' }: MerchantCardProps) => {
  const styles = useStyles();
  const { runEventSelectMerchant } = select_merchant();
  const { id, name, ranking, description } = merchant;
  const isSelected = id === selectedMerchantId;
  const press = () => {
    const current_screen_name = screenName;
    if (isMoreTile(merchant) || isSuppliersTile(merchant))
      click_button({ parameters: { current_screen_name, button_name: description } });
    else
      runEventSelectMerchant({
        merchant_id: id,
        merchant_name: name,
        merchant_priority: ranking || '',
        current_screen_name,
      });
    if (isSelected) return;
    if (isSuppliersTile(merchant)) openSupplierScanner();
    else navigateToMerchantListingPage();
  };
  return (
    <ZTButton
      buttonStyles={[styles.tile, isSelected && styles.selected]}
      accessibilityLabel={name}
      aria-selected={isSelected}
      onPress={press}
      buttonTestID={`landing-supplier-${id}`}
    >
      <View style={styles.frame}>
        <Picture merchant={merchant} />
      </View>
      <Text style={[styles.name, isSelected && styles.selectedName]} numberOfLines={2}>
        {name}
      </Text>
    </ZTButton>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { alignItems: 'center', gap: 4, width: 92, paddingVertical: 10, backgroundColor: theme.backgroundColor },
  selected: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: theme.surface },
  frame: { alignItems: 'center', justifyContent: 'center', height: 44 },
  picture: { width: 44, height: 44, borderRadius: 8 },
  name: { ...Typography.semiBoldText, ...TextSize.note, width: 78, textAlign: 'center', color: theme.textMid },
  selectedName: { color: theme.textHigh },
}));
