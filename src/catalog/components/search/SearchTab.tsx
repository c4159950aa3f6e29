import { Text, View } from 'react-native';
import { isPesosIcon, type SEARCH_TABS } from '@/catalog/rules/search/searchConstants';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

type TabItem = (typeof SEARCH_TABS)[number];

interface SearchTabProps {
  tabItem: TabItem;
  selectedTab?: string;
  onPress: (tabItem: TabItem) => void;
}

/** A tab that shows the results in a certain order. */
export const SearchTab = ({ tabItem, selectedTab = '', onPress }: SearchTabProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const { id, icon, text } = tabItem;
  const isSelected = selectedTab === id;
  const color = isSelected ? theme.primaryBase : theme.textMid;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      activeOpacity={0.8}
      style={[styles.tab, isSelected && styles.selected]}
      onPress={() => onPress(tabItem)}
      {...getID(id)}
    >
      {isPesosIcon(icon) ? (
        <View style={[styles.badge, { backgroundColor: color }]}>
          <FAIcon icon={icon} size={10} color={isSelected ? theme.colorBGTextHigh : theme.surface} />
        </View>
      ) : (
        <FAIcon icon={icon} size={14} color={color} />
      )}
      <Text style={[styles.label, isSelected && styles.selectedLabel, { color }]} numberOfLines={1}>
        {text}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tab: {
    flex: 1,
    maxWidth: 190,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  selected: { backgroundColor: theme.surface },
  badge: { alignItems: 'center', justifyContent: 'center', width: 16, height: 16, borderRadius: 8 },
  label: { ...Typography.regularText, ...TextSize.row, flexShrink: 1 },
  selectedLabel: Typography.semiBoldText,
}));
