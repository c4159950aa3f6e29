import { View } from 'react-native';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { scaledWithText } from '@/ui/styles/dimensions';
import { createStyles } from '@/ui/theme/createStyles';

/** The height of a full page of products. */
export const suggestionHeight = 484;

const rows = [0, 1, 2, 3, 4].map((row) => 40 + 80 * row);

/** A placeholder for the suggestions while they load. */
export const SuggestionPlace = () => {
  const styles = useStyles();
  return (
    <View style={[styles.section, { height: scaledWithText(suggestionHeight) }]}>
      <ZTContentLoader speed={0.8} height={suggestionHeight - 40}>
        <ZTRect x="0" y="4" width="120" height="16" rx="4" />
        {rows.map((top) => [
          <ZTRect key={`${top} left`} x="0" y={top} width="48%" height="68" rx="8" />,
          <ZTRect key={`${top} right`} x="52%" y={top} width="48%" height="68" rx="8" />,
        ])}
      </ZTContentLoader>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingHorizontal: 26, paddingVertical: 20, backgroundColor: theme.surface },
}));
