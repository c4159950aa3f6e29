import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';
import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const useStyles = createStyles(({ borderTertiary }) => ({
  block: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: borderTertiary },
  item: { paddingVertical: 12, paddingHorizontal: 16 },
  line: { borderBottomWidth: 1, borderColor: borderTertiary },
  list: { gap: 0 },
}));

/** The skeleton of two options, with thin lines around them. */
export const CommsOptionsLoader = () => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <ZTRectContentLoader
        totalItems={2}
        itemHeight={24}
        containerStyles={styles.list}
        itemStyle={styles.item}
        separatorStyle={styles.line}
      >
        <ZTRect width={24} height={24} rx={2} ry={2} />
        <ZTRect x={36} width={200} height={24} rx={2} ry={2} />
      </ZTRectContentLoader>
    </View>
  );
};
