import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const grid = { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' } as const;

/** Tiles of news to come, two in a row on a phone. */
export const WhatsNewloader = () => (
  <ZTRectContentLoader totalItems={6} itemWidth={162} itemHeight={192} containerStyles={grid}>
    <ZTRect width={162} height={162} rx={8} ry={8} />
    <ZTRect y={170} width={162} height={22} rx={2} ry={2} />
  </ZTRectContentLoader>
);
