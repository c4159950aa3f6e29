import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows which of the four steps of a promo the owner has reached. */
export const MiraboCounterEllipse = ({ currentPart }: { currentPart: number }) => {
  const styles = useStyles();
  const colorOf = (part: number) => (part <= currentPart ? styles.done : styles.ahead).color;
  const quarters = {
    borderTopColor: colorOf(1),
    borderRightColor: colorOf(2),
    borderBottomColor: colorOf(3),
    borderLeftColor: colorOf(4),
  };
  return (
    <View style={[styles.ring, quarters]}>
      <Text style={styles.words} maxFontSizeMultiplier={1}>
        {`${currentPart} ${appStrings.OF} 4`}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 58,
    height: 58,
    borderWidth: 4,
    borderRadius: 29,
    transform: [{ rotate: '45deg' }],
  },
  words: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textHigh, transform: [{ rotate: '-45deg' }] },
  done: { color: theme.primaryBase },
  ahead: { color: theme.primaryBG },
}));
