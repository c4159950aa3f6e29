import { Text, View } from 'react-native';
import type { ServiceSaleDetail } from '@/contract/records/eService';
import { currencySign } from '@/core/settings/currency';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Some of a sale's details under their heading, as the service lists them. */
export const Tile = ({ tile: { name, sub_views = [] } }: { tile: ServiceSaleDetail }) => {
  const styles = useStyles();
  return (
    <View>
      {name ? (
        <Text style={styles.heading} accessibilityRole="header">
          {name}
        </Text>
      ) : null}
      <View style={styles.lines}>
        {sub_views.map(({ key, value = '', type }) => (
          <View key={key} style={styles.line}>
            <Text style={styles.key}>{key}</Text>
            <Text style={styles.value}>{type === 'amount' ? `${currencySign}${value}` : value}</Text>
          </View>
        ))}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { ...Typography.boldText, paddingVertical: 8, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  lines: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 12, borderColor: theme.borderTertiary },
  line: {
    ...Containers.rowBetweenCenter,
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: theme.borderTertiary,
  },
  key: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  value: {
    ...Typography.semiBoldText,
    flex: 1,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'right',
    color: theme.textHigh,
  },
}));
