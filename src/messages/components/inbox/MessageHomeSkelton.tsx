import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';

const gap = 12;
const tops = Array.from({ length: 12 }, (_, row) => ({ y: 0, height: row % 5 ? 58 : 24 }));
for (const [row, place] of tops.entries()) {
  const above = tops[row - 1];
  place.y = above ? above.y + above.height + gap : 10;
}

/** Grey shapes that are shown while the messages load. */
export const MessageHomeSkelton = () => (
  <ZTContentLoader height={tops.at(-1)!.y + 58} speed={1}>
    {tops.map(({ y, height }) => (
      <ZTRect key={y} y={y} width="100%" height={height} rx={8} ry={8} />
    ))}
  </ZTContentLoader>
);
