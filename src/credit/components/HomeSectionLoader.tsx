import { View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';

const titleHeight = 32;
const rowHeight = 65;

/** A placeholder for a section of the home screen: its title, and a block with the height of `rows` rows. */
export const HomeSectionLoader = ({ rows = 3 }: { rows?: number }) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={appStrings.LOADING_MESSAGE}>
    <ZTContentLoader height={titleHeight + rows * rowHeight}>
      <ZTRect width="100%" height={titleHeight - 8} rx={8} ry={8} />
      <ZTRect y={titleHeight} width="100%" height={rows * rowHeight} rx={12} ry={12} />
    </ZTContentLoader>
  </View>
);
