import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';

interface RowsLoaderProps {
  count?: number;
  height?: number;
  gap?: number;
}

/** The skeleton of a list's rows. They are as wide as their parent. */
export const RowsLoader = ({ count = 7, height = 76, gap = 8 }: RowsLoaderProps) => (
  <ZTContentLoader height={count * (height + gap)}>
    {Array.from({ length: count }, (_, row) => (
      <ZTRect key={row} y={row * (height + gap)} width="100%" height={height} rx={12} ry={12} />
    ))}
  </ZTContentLoader>
);
