import { Text, TouchableOpacity, View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { SukiServicesItem, ToolActions } from './storeTools';

export const SukiServicesListItem = ({ item, ...actions }: ToolActions & { item: SukiServicesItem }) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      onPress={() => item.onClickHandler(actions)}
      accessibilityRole="button"
      {...getID(`store-tool-${item.id}`)}
    >
      <View style={styles.badge}>
        <FAIcon icon={item.icon} size={24} color={styles.icon.color} />
      </View>
      <Text style={styles.title} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {item.title}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: { alignItems: 'center', gap: 8, width: '33.33%', paddingHorizontal: 8 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: theme.iconLightBG,
  },
  icon: { color: theme.primaryBase },
  title: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textHigh },
}));
