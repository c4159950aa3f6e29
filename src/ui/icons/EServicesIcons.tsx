import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/ui/theme/themeContext';
import { FAIcon } from './FAIcon';

/** The keys are the names that e-services use for their icons. The values are the names of the app's own icons. */
const icons: Readonly<Record<string, string>> = {
  load_icon: 'mobile',
  billing_icon: 'receipt',
  gaming_icon: 'gamepad-modern',
  e_wallet: 'download',
  new_remittance: 'paper-plane',
  shopping_icon: 'bag-shopping',
  wifi_icon: 'wifi',
  vantiro_express: 'truck',
  send_money: 'paper-plane',
  receive_money: 'money-bill',
  transaction_success: 'circle-check',
  transaction_processing: 'clock',
  transaction_failure: 'circle-xmark',
  processing: 'clock',
  cashout_icon: 'money-bill',
  mirabo_promos_icon: 'ticket',
  suki_book: 'book-open',
  voucher: 'tag',
  remittance_icon_v2: 'paper-plane',
};

interface EServicesIconsProps {
  /** A key of `icons`, with or without "_v2" at its end. For any other name, the icon of `load_icon` is shown. */
  iconName?: string;
  fill?: ColorValue;
  width?: number | '';
  height?: number | '';
  iconStyles?: StyleProp<ViewStyle>;
}

export const EServicesIcons = ({
  iconName = 'load_icon',
  fill = '',
  width = '',
  height = '',
  iconStyles = styles.icon,
}: EServicesIconsProps) => {
  const theme = useTheme();
  const icon = icons[iconName] ?? icons[iconName.replace(/_v2$/, '')] ?? icons.load_icon;
  return (
    <View style={[styles.box, iconStyles]}>
      <FAIcon icon={icon} size={Math.min(width || 40, height || 40)} color={fill || theme.primaryBase} />
    </View>
  );
};

const styles = {
  box: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40, margin: 8 },
} as const;
