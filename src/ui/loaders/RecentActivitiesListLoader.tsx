import { calculatedDimensions } from '@/ui/styles/dimensions';
import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';

const tops = [0, 118, 236, 354, 472, 590];
const padding = 16;
const width = Math.min(340, calculatedDimensions('window', 'width') - 2 * padding);

export const RecentActivitiesListLoader = () => (
  <ZTContentLoader>
    {tops.map((y) => (
      <ZTRect key={y} x={padding} y={y} width={width} height={93} rx={8} ry={8} />
    ))}
  </ZTContentLoader>
);
