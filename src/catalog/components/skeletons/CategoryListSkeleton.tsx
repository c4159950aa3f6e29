import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { ImageTextSkeletonLoader } from './ImageTextSkeletonLoader';

const blockHeight = 187;
const blocks = [3, 2, 2].map((tiles, index) => ({ tiles, top: index * blockHeight + 12 }));

export const CategoryListSkeleton = () => {
  const width = calculatedDimensions('window', 'width');
  return (
    <ZTContentLoader speed={1} height={blocks.length * blockHeight}>
      {blocks.map(({ tiles, top }) => [
        <ZTRect key={`${top} title`} x={16} y={top} width={width - 32} height={22} rx={4} />,
        <ImageTextSkeletonLoader
          key={`${top} tiles`}
          containerOffset={top + 22}
          containerWidth={width / 3}
          imageHeight={width / 3 - 32}
          imageXOffset={16}
          imageYOffset={12}
          textHeight={13}
          textXOffset={32}
          textYOffset={12}
          length={tiles}
        />,
      ])}
    </ZTContentLoader>
  );
};
