import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { TopUpOption } from '@/contract/records/topUp';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { OptionLogo } from '@/wallet/components/rows/OptionLogo';

interface TokaraSubHeaderProps {
  topUpData: Partial<TopUpOption>;
  subHeading: string;
  displayHorizontalLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subHeadingStyle?: StyleProp<TextStyle>;
}

/** The chosen way to top up, shown above its steps. */
export const TokaraSubHeader = ({
  topUpData: { heading, textHigh, description, image_source, category_id },
  subHeading,
  displayHorizontalLine = true,
  containerStyle,
  titleStyle,
  subHeadingStyle,
}: TokaraSubHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.block, containerStyle]}>
      <View style={styles.row}>
        <OptionLogo address={image_source} category={category_id} />
        <View style={styles.words}>
          <Text style={[styles.name, titleStyle]}>{textHigh || heading}</Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
      </View>
      {displayHorizontalLine ? <View style={styles.line} /> : null}
      <Text style={[styles.subHeading, subHeadingStyle]}>{subHeading}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  name: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  line: { height: 1, backgroundColor: theme.borderTertiary },
  subHeading: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
