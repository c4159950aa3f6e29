import { ZTRect } from '@/ui/loaders/ZTRect';
import { ZTRectContentLoader } from '@/ui/loaders/ZTRectContentLoader';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { Spacing } from '@/ui/styles/spacing';
import { createStyles } from '@/ui/theme/createStyles';

const width = calculatedDimensions('window', 'width') - 2 * Spacing.sectionPaddingHorizontal;

export const SkuListLoader = () => {
  const styles = useStyles();
  return (
    <ZTRectContentLoader
      totalItems={12}
      itemWidth={width}
      itemHeight={50}
      containerStyles={styles.list}
      itemStyle={styles.row}
    >
      <ZTRect width={142} height={24} rx={2} ry={2} />
      <ZTRect y={28} width={183} height={22} rx={2} ry={2} />
      <ZTRect x={width - 50} width={50} height={24} rx={2} ry={2} />
      <ZTRect x={width - 69} y={28} width={69} height={22} rx={2} ry={2} />
    </ZTRectContentLoader>
  );
};

const useStyles = createStyles((theme) => ({
  list: { gap: 0 },
  row: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: theme.borderTertiary },
}));
