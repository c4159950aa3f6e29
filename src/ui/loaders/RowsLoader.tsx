import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';

interface RowsLoaderProps {
  count?: number;
  height?: number;
  gap?: number;
}

/** The rows of a list to come, as wide as their place. */
export const RowsLoader = ({ count = 7, height = 76, gap = 8 }: RowsLoaderProps) => (
  <ZTContentLoader height={count * (height + gap)}>
    {Array.from({ length: count }, (_, row) => (
      <ZTRect key={row} y={row * (height + gap)} width="100%" height={height} rx={12} ry={12} />
    ))}
  </ZTContentLoader>
);
