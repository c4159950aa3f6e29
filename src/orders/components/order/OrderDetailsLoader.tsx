/*
 * Draws a fixed placeholder in the rough shape of an order's details.
 */
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';

/**
 * Each number places one bar, 40 apart: `y` runs from 270 to 470, so the last bar ends at 494,
 * inside the height of 560.
 */
const lines = [0, 1, 2, 3, 4, 5];

export const OrderDetailsLoader = () => (
  <ZTContentLoader height={560}>
    <ZTRect y={16} width={36} height={36} rx={18} ry={18} />
    <ZTRect x={48} y={16} width={150} height={16} rx={4} ry={4} />
    <ZTRect x={48} y={38} width={110} height={14} rx={4} ry={4} />
    <ZTRect x="30%" y={76} width="40%" height={110} rx={12} ry={12} />
    <ZTRect x="10%" y={206} width="80%" height={28} rx={14} ry={14} />
    {lines.map((line) => (
      <ZTRect key={line} y={270 + line * 40} width="100%" height={24} rx={6} ry={6} />
    ))}
  </ZTContentLoader>
);
