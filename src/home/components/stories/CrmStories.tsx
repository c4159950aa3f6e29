import { type StyleProp, type TextStyle, View } from 'react-native';
import type { BannerEntry } from '@/contract/records/marketingTool';
import { createStyles } from '@/ui/theme/createStyles';
import { Story } from './Story';
import { StoryPlace } from './StoryPlace';

interface CrmStoriesProps {
  banners: readonly BannerEntry[];
  /** The style of the names below the pictures. */
  textStyles?: StyleProp<TextStyle>;
  screenName: string;
  /** True while the stories load. Placeholders are shown then. */
  isLoading?: boolean;
}

const places = [0, 1, 2, 3];

/** A row with up to four stories. Stories are banners that owners should see first. */
export const CrmStories = ({ banners, isLoading = false, ...look }: CrmStoriesProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {places.map((place) =>
        isLoading ? (
          <StoryPlace key={place} />
        ) : (
          <Story key={banners[place]?.banner_url ?? place} banner={banners[place]} {...look} />
        ),
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', paddingHorizontal: 6, paddingVertical: 14, backgroundColor: theme.accentDark },
}));
