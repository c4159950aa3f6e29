import { calculatedDimensions } from '@/ui/styles/dimensions';
import { Spacing } from '@/ui/styles/spacing';
import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const grid = { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 } as const;
const room = calculatedDimensions('window', 'width') - 2 * Spacing.sectionPaddingHorizontal - grid.gap;
/** Two tiles fit in a row, even on a narrow phone. */
const width = Math.min(162, Math.floor(room / 2));

/** The skeleton of news tiles. */
export const WhatsNewloader = () => (
  <ZTRectContentLoader totalItems={6} itemWidth={width} itemHeight={width + 30} containerStyles={grid}>
    <ZTRect width={width} height={width} rx={8} ry={8} />
    <ZTRect y={width + 8} width={width} height={22} rx={2} ry={2} />
  </ZTRectContentLoader>
);
