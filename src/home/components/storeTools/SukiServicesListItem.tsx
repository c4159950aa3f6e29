import { Text, View } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { ToolActions } from './onClickAddSuki';
import type { SukiServicesItem } from './storeTools';

export const SukiServicesListItem = ({ item, ...actions }: ToolActions & { item: SukiServicesItem }) => {
  const styles = useStyles();
  const { icon, iconComponent: Icon } = item;
  const colors = { fillColor: styles.icon.color, bgColor: styles.behind.color };
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.8}
      onPress={() => item.onClickHandler(actions)}
      accessibilityRole="button"
      {...getID(`store-tool-${item.id}`)}
    >
      <View style={styles.badge}>
        {Icon ? <Icon width={28} height={28} {...colors} /> : <FAIcon icon={icon} size={24} color={colors.fillColor} />}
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
  behind: { color: theme.warningLight },
  title: { ...Typography.semiBoldText, fontSize: 12, lineHeight: 16, textAlign: 'center', color: theme.textHigh },
}));
