import { Text, View } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface RoundTabsProps<Name extends string> {
  tabs: readonly { name: Name; label: string; testID?: string }[];
  openTab: Name;
  onPress: (name: Name) => void;
}

/** Tabs for a screen with two or three parts. */
export const RoundTabs = <Name extends string>({ tabs, openTab, onPress }: RoundTabsProps<Name>) => {
  const styles = useStyles();
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {tabs.map(({ name, label, testID }) => (
        <TouchableOpacity
          key={name}
          accessibilityRole="tab"
          aria-selected={name === openTab}
          activeOpacity={0.8}
          style={[styles.tab, name === openTab && styles.open]}
          onPress={() => onPress(name)}
          {...getID(testID)}
        >
          <Text style={[styles.label, name === openTab && styles.openLabel]} numberOfLines={1}>
            {label}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    gap: 8,
    marginBottom: 8,
    paddingVertical: 8,
    paddingHorizontal: 14,
    backgroundColor: theme.surface,
  },
  tab: { ...Containers.columnCenterCenter, flex: 1, height: 44, borderRadius: 22, backgroundColor: theme.highlight },
  open: { backgroundColor: theme.primaryBase },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  openLabel: { color: theme.colorBGTextHigh },
}));
