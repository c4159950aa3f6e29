import { Text, View } from 'react-native';
import type { OnlineShop } from '@/contract/records/eServiceProvider';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { AppSign } from '@/ui/components/AppSign';
import { ZTImage } from '@/ui/components/ZTImage';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { hasLogo, ShopLogo } from './ShopLogo';

interface MerchantItemProps {
  item: OnlineShop;
  onPress: () => void;
  /** Despite its name, this is only the first part of the test id. */
  merchantItemID: string;
  index: number;
}

/** An online shop. Four fit in a row. */
export const MerchantItem = ({ item, onPress, merchantItemID, index }: MerchantItemProps) => {
  const styles = useStyles();
  const { name, simple_name = name, title, logo_url } = item;
  const logo = () => {
    if (hasLogo(name)) return <ShopLogo name={name} size={48} />;
    return logo_url ? (
      <ZTImage isFastImage source={{ uri: logo_url }} customStyles={styles.logo} />
    ) : (
      <AppSign size={48} />
    );
  };
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={onPress}
      {...getID(`${merchantItemID}-${index}-${simple_name}`)}
    >
      <View style={styles.frame}>{logo()}</View>
      <Text style={styles.name} numberOfLines={1} maxFontSizeMultiplier={1.2}>
        {simple_name}
      </Text>
      <Text style={styles.title} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {title}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { alignItems: 'center', width: '25%', paddingHorizontal: 4 },
  frame: {
    width: 50,
    height: 50,
    marginBottom: 6,
    borderWidth: 1,
    borderRadius: 25,
    overflow: 'hidden',
    borderColor: theme.borderTertiary,
  },
  logo: { width: 48, height: 48 },
  name: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textHigh },
  title: { ...Typography.regularText, fontSize: 11, lineHeight: 14, textAlign: 'center', color: theme.textMid },
}));
