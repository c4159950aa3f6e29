import { Text, View } from 'react-native';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Sample } from './Sample';

const goods = ['Sabawan Chicken Noodles 55 g', 'Puting Suka 350 mL'];

const states = [
  { status: 'loading' },
  { status: 'failed' },
  { status: 'loaded', data: [] },
  { status: 'loaded', data: goods },
  { status: 'loadingMore', data: goods },
  { status: 'moreFailed', data: goods },
] as const;

const reload = () => {};

/** A list in each state, from the first wait to the next page. */
export const Loading = () => {
  const styles = useStyles();
  return states.map(({ status, ...rest }) => (
    <Sample
      key={JSON.stringify([status, rest])}
      name={`${status}${'data' in rest && rest.data.length ? ', with data' : ''}`}
    >
      <View style={styles.screen}>
        <LoadedList
          loaded={{ status, reload }}
          {...rest}
          renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
          empty={<ZTEmptyList message="Nothing is running low." />}
          failedText="We could not load your goods."
        />
      </View>
    </Sample>
  ));
};

const useStyles = createStyles((theme) => ({
  screen: { height: 360, marginHorizontal: -14, borderWidth: 1, borderColor: theme.borderTertiary },
  row: { ...Typography.titleText, padding: 14, color: theme.textHigh },
}));
