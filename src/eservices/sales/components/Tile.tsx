import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import type { ServiceSaleDetail } from '@/contract/records/eServicePayment';
import { currencySign } from '@/core/settings/currency';
import { SummaryLine } from '@/ui/components/SummaryLine';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** One section of a sale's details, with its heading. */
export const Tile = ({ tile: { name, sub_views = [] } }: { tile: ServiceSaleDetail }) => {
  const styles = useStyles();
  return (
    <View>
      {name ? (
        <Text style={styles.heading} accessibilityRole="header">
          {name}
        </Text>
      ) : null}
      <View style={styles.lines} {...getFullStoryClass()}>
        {sub_views.map(({ key, value = '', type }, index) => (
          <SummaryLine
            key={key}
            title={key}
            description={type === 'amount' ? `${currencySign}${value}` : value}
            noLine={index === sub_views.length - 1}
          />
        ))}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { ...Typography.boldText, ...TextSize.lead, paddingVertical: 8, color: theme.textHigh },
  lines: { ...cardEdge(theme), paddingHorizontal: 12 },
}));
