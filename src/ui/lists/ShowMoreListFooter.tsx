import { Text, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

const useStyles = createStyles((theme) => ({
  tile: {
    ...Containers.columnCenterCenter,
    width: 50,
    height: 50,
    margin: 2,
    padding: 1,
    backgroundColor: theme.disabledText,
  },
  text: { ...Typography.regularText, fontSize: 10, color: theme.colorBGTextHigh },
  word: { textTransform: 'lowercase' },
}));

const Tile = ({ count }: { count: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <Text style={styles.text}>{count}</Text>
      <Text style={[styles.text, styles.word]}> {uiTexts.MORE_CAPITAL}</Text>
    </View>
  );
};

/**
 * The last tile of a list, which says how many more items there are: `ListFooterComponent={ShowMoreListFooter(12)}`.
 */
export const ShowMoreListFooter = (count = 0) => (count ? <Tile count={count} /> : null);
