import { Text, View } from 'react-native';
import { ONLINE_SHOPPING_MERCHANT } from '@/contract/eServices';
import { Typography } from '@/ui/styles/typography';

const { Lazada, Shopee } = ONLINE_SHOPPING_MERCHANT;
const grounds: Readonly<Record<string, string>> = { [Lazada]: '#1B2A80', [Shopee]: '#C93905' };

const shopOf = (name = '') => Object.keys(grounds).find((shop) => shop.toLowerCase() === name.toLowerCase());

/** True if the app has its own logo for this shop. */
export const hasLogo = (name?: string) => shopOf(name) !== undefined;

interface ShopLogoProps {
  name?: string;
  /** The size of the square logo with the first letter. Without a size, the logo shows the shop's whole name. */
  size?: number;
}

/** The logo of a well-known shop. For any other shop, it draws nothing. */
export const ShopLogo = ({ name, size }: ShopLogoProps) => {
  const shop = shopOf(name);
  if (!shop) return null;
  const square = size ? { width: size, height: size, borderRadius: size / 6 } : undefined;
  return (
    <View style={[styles.plate, { backgroundColor: grounds[shop] }, square]}>
      <Text style={[styles.word, !!size && { fontSize: size / 2, lineHeight: size }]} maxFontSizeMultiplier={1}>
        {size ? shop[0] : shop}
      </Text>
    </View>
  );
};

const styles = {
  plate: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  word: { ...Typography.boldText, paddingHorizontal: 6, fontSize: 10, lineHeight: 18, color: '#FFFFFF' },
} as const;
