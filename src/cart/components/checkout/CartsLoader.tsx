import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';

const cardHeight = 156;

/** A placeholder while the suppliers and their products are loading. */
export const CartsLoader = () => (
  <ZTContentLoader height={3 * cardHeight}>
    {[0, 1, 2].map((card) => {
      const top = card * cardHeight;
      return [
        <ZTRect key={`logo ${card}`} x={12} y={top + 12} width={40} height={40} rx={8} ry={8} />,
        <ZTRect key={`name ${card}`} x={64} y={top + 15} width={150} height={14} rx={4} ry={4} />,
        <ZTRect key={`sum ${card}`} x={64} y={top + 37} width={110} height={12} rx={4} ry={4} />,
        ...[0, 1, 2, 3].map((product) => (
          <ZTRect key={`${card} ${product}`} x={12 + product * 60} y={top + 64} width={52} height={52} rx={8} ry={8} />
        )),
      ];
    })}
  </ZTContentLoader>
);
