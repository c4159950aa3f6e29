import { Text, TouchableOpacity, View } from 'react-native';
import { MY_ORDER_TABS } from '@/checkout/rules/orderPaymentConstants';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface TabHeadersProps {
  handlePress: (tab: string) => void;
  /** The open tab. */
  route: string;
}

export const TabHeaders = ({ handlePress, route }: TabHeadersProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {MY_ORDER_TABS.map((tab) => (
        <TouchableOpacity
          key={tab}
          accessibilityRole="tab"
          aria-selected={tab === route}
          activeOpacity={0.8}
          style={[styles.tab, tab === route && styles.open]}
          onPress={() => handlePress(tab)}
        >
          <Text style={[styles.label, tab === route && styles.openLabel]} numberOfLines={1}>
            {tab}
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
    paddingVertical: 10,
    paddingHorizontal: 14,
    backgroundColor: theme.surface,
  },
  tab: { ...Containers.columnCenterCenter, flex: 1, height: 40, borderRadius: 20, backgroundColor: theme.highlight },
  open: { backgroundColor: theme.primaryBase },
  label: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  openLabel: { color: theme.colorBGTextHigh },
}));
