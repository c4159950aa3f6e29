import type { ViewStyle } from 'react-native';
import { ZTRect } from './ZTRect';
import { ZTRectContentLoader } from './ZTRectContentLoader';

const grid = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  paddingHorizontal: 16,
  gap: 8,
  marginTop: 8,
} as const;
const tile = { paddingVertical: 8 };

interface Props {
  totalItems?: number;
  itemWidth?: number;
  imageWidth?: number;
  /** Despite its name, this is only the height of the label under the icon. */
  itemHeight?: number;
  gap?: number;
  containerStyle?: ViewStyle;
  itemStyle?: ViewStyle;
}

/** The skeleton of icons with labels. */
export const BillersCategoriesLoader = ({
  totalItems = 4,
  itemWidth = 66,
  imageWidth = 40,
  itemHeight = 22,
  gap = 4,
  containerStyle,
  itemStyle,
}: Props) => (
  <ZTRectContentLoader
    totalItems={totalItems}
    itemWidth={itemWidth}
    itemHeight={imageWidth + gap + itemHeight}
    containerStyles={[grid, containerStyle]}
    itemStyle={[tile, itemStyle]}
  >
    <ZTRect x={(itemWidth - imageWidth) / 2} width={imageWidth} height={imageWidth} rx={2} ry={2} />
    <ZTRect y={imageWidth + gap} width={itemWidth} height={itemHeight} rx={2} ry={2} />
  </ZTRectContentLoader>
);
