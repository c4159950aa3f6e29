import { memo } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import type { EServiceProvider } from '@/contract/records/eService';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayMerchantItemProps {
  item: EServiceProvider;
  index: number;
  onPress: (tapped: { item: EServiceProvider; index: number }) => void;
  /** What the list sells, for the ids of its rows. */
  category: string;
}

const descriptionOf = (item: EServiceProvider) =>
  ('subtext' in item && item.subtext) || ('description' in item && item.description) || '';

/** Who sells a service: one row of the list. */
export const DisplayMerchantItem = memo(({ item, index, onPress, category }: DisplayMerchantItemProps) => {
  const styles = useStyles();
  const description = descriptionOf(item);
  const uri = 'image_url' in item ? item.image_url : undefined;
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => onPress({ item, index })}
      {...getID(`${category}-service-${index}-${item.name}`)}
    >
      <ZTImage isFastImage source={{ uri }} customStyles={styles.logo} resizeMode="contain" />
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={2}>
          {item.name}
        </Text>
        {description ? (
          <Text style={styles.description} numberOfLines={1}>
            {description}
          </Text>
        ) : null}
      </View>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.arrow.color} />
    </TouchableOpacity>
  );
});

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 12,
    minHeight: 72,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  logo: {
    width: 55,
    height: 55,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.colorBGTextHigh,
  },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { ...Typography.mediumText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  description: {
    ...Typography.mediumText,
    maxWidth: '90%',
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: theme.accentText,
    backgroundColor: theme.highlight,
  },
  arrow: { color: theme.textDisabled },
}));
