import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** A ribbon with the discount in percent. */
export const DiscountTag = ({ value, customStyles }: { value: number; customStyles?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.tag, customStyles]}>
      <View style={styles.bar} />
      <View style={styles.square}>
        <Text style={styles.value} maxFontSizeMultiplier={1}>
          {value}
          <Text style={styles.sign}>%</Text>
        </Text>
        <Text style={styles.off} maxFontSizeMultiplier={1}>
          {appStrings.OFF}
        </Text>
      </View>
      <View style={styles.tail} />
    </View>
  );
};

const width = 38;

const useStyles = createStyles((theme) => ({
  tag: { width, alignItems: 'center' },
  bar: { width, height: 4, borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: theme.negativeDark },
  square: { width, alignItems: 'center', paddingTop: 2, backgroundColor: theme.negativeDark },
  value: { ...Typography.boldText, fontSize: 16, lineHeight: 18, color: theme.colorBGTextHigh },
  sign: { fontSize: 10, lineHeight: 12, verticalAlign: 'top' },
  off: { ...Typography.semiBoldText, fontSize: 9, lineHeight: 12, color: theme.colorBGTextHigh },
  tail: {
    borderTopWidth: 8,
    borderLeftWidth: width / 2,
    borderRightWidth: width / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: theme.negativeDark,
  },
}));
