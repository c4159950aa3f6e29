import { useState } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { ZTButton } from '@/ui/components/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { customStyles } from '@/ui/styles/customStyles';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const products = Array.from({ length: 500 }, (_, index) => ({
  id: String(index),
  name: `Sabawan Chicken Noodles ${50 + index} g`,
  price: `₱${(9 + index / 4).toFixed(2)}`,
}));
type Product = (typeof products)[number];

const build = (appTheme: Palette) =>
  ({
    card: {
      flexDirection: 'row',
      gap: 12,
      marginBottom: 8,
      padding: 12,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: appTheme.borderTertiary,
    },
    picture: { width: 72, height: 72, borderRadius: 8 },
    words: { flex: 1 },
    name: { ...Typography.titleText, lineHeight: 19, color: appTheme.textHigh },
    price: { ...Typography.boldText, fontSize: 13, lineHeight: 18, color: appTheme.primaryBase },
    add: customStyles.largeButtonBorder.button({ appTheme, customStyles: { minHeight: 44, alignSelf: 'flex-end' } }),
    addText: customStyles.largeButtonBorder.buttonText({ appTheme, customStyles: { fontSize: 14, lineHeight: 20 } }),
    plus: { color: appTheme.primaryBase },
  }) as const;

const Row = ({ name, price }: Product) => {
  const styles = useStyles(build);
  return (
    <View style={styles.card}>
      <ZTImage customStyles={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.price}>{price}</Text>
      </View>
      <ZTButton
        label="Add"
        buttonStyles={styles.add}
        textStyles={styles.addText}
        iconComponent={<FAIcon icon={iconNames.PLUS} size={20} color={styles.plus.color} />}
      />
    </View>
  );
};

/** A long list, for a look at how it scrolls. */
export const Lists = () => {
  const [isFull, setIsFull] = useState(true);
  return (
    <View style={{ height: 600 }}>
      <ZTFlatList
        data={isFull ? products : []}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Row {...item} />}
        testID="products"
        ListHeaderComponent={
          <ZTButton label="Fill or empty" onPress={() => setIsFull(!isFull)} textStyles={{ color: 'gray' }} />
        }
        ListEmptyComponent={<Text style={{ color: 'gray' }}>Nothing</Text>}
      />
    </View>
  );
};
