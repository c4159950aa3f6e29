import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';

const tops = [0, 118, 236, 354, 472, 590];

/** Cards of activities to come. */
export const RecentActivitiesListLoader = () => (
  <ZTContentLoader>
    {tops.map((y) => (
      <ZTRect key={y} x={16} y={y} width={340} height={93} rx={8} ry={8} />
    ))}
  </ZTContentLoader>
);
