import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { envConfig } from '@/core/settings/envConfig';
import { FAIcon } from '@/ui/icons/FAIcon';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const chevronSize = 24;
const padding = 16;
const gap = 10;
const rowWidth = Math.min(312, calculatedDimensions('window', 'width') - 2 * padding - gap - chevronSize);

const useStyles = createStyles(({ surface }) => ({
  list: { backgroundColor: surface, gap: 0 },
  row: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap,
    paddingVertical: 8,
    paddingHorizontal: padding,
  },
  top: { backgroundColor: surface, paddingTop: 8 },
}));

const Chevron = () => <FAIcon icon={iconNames.CHEVRON_RIGHT} size={chevronSize} color={useTheme().backgroundColor1} />;

const Rows = ({ count, isTop, names }: { count: number; isTop: boolean; names: readonly number[] }) => {
  const styles = useStyles();
  return (
    <View style={isTop && styles.top}>
      <ZTRectContentLoader
        totalItems={count}
        itemWidth={rowWidth}
        itemHeight={48}
        containerStyles={styles.list}
        itemStyle={styles.row}
        rightComponent={Chevron}
      >
        <ZTRect width={48} height={48} rx={2} ry={2} />
        {names.map((y, index) => (
          <ZTRect key={y} x={60} y={y} width={index ? 115 : 240} height={22} rx={2} ry={2} />
        ))}
      </ZTRectContentLoader>
    </View>
  );
};

/**
 * Grey bars that stand for the names of providers while the list loads. The first two names have two lines. In the list
 * of billers, all names have one line.
 */
export const DisplayMerchantsLoader = ({ eServiceType }: { eServiceType?: string }) => {
  const isBills = eServiceType === envConfig.DB_BILLERS;
  return (
    <View>
      {!isBills && <Rows count={2} isTop names={[0, 24]} />}
      <Rows count={isBills ? 12 : 10} isTop={isBills} names={[13]} />
    </View>
  );
};
