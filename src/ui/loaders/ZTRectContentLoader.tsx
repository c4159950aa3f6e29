import type { ComponentType, ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { ZTContentLoader } from './ZTContentLoader';
import { ZTRect } from './ZTRect';

export interface ZTRectContentLoaderProps {
  totalItems?: number;
  itemHeight?: number;
  itemWidth?: number;
  direction?: 'column' | 'row';
  borderRadius?: number;
  containerStyles?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  /** The style of every item except the last one. `itemStyle` overrides this style. */
  separatorStyle?: StyleProp<ViewStyle>;
  leftComponent?: ComponentType;
  rightComponent?: ComponentType;
  speed?: number;
  /** The shapes of each item. By default, each item is one rectangle. */
  children?: ReactNode;
}

const windowWidth = calculatedDimensions('window', 'width');
const nothing = () => null;

/** A list of skeletons that all look the same. */
export const ZTRectContentLoader = ({
  totalItems = 3,
  itemHeight = 100,
  itemWidth = windowWidth,
  direction = 'column',
  borderRadius = 0,
  containerStyles,
  itemStyle,
  separatorStyle,
  leftComponent: Left = nothing,
  rightComponent: Right = nothing,
  speed = 2,
  children,
}: ZTRectContentLoaderProps) => {
  const isRow = direction === 'row';
  const margin = Number(StyleSheet.flatten(containerStyles)?.marginHorizontal ?? 0);
  const shapes = children ?? (
    <ZTRect
      width={itemWidth === windowWidth ? windowWidth - 2 * margin : itemWidth}
      height={itemHeight}
      rx={borderRadius}
      ry={borderRadius}
    />
  );
  return (
    <ScrollView horizontal={isRow} showsHorizontalScrollIndicator={false} showsVerticalScrollIndicator={false}>
      <View style={[isRow ? Containers.rowStartStart : Containers.columnStartStart, { gap: 12 }, containerStyles]}>
        {Array.from({ length: totalItems }, (_, index) => (
          <View key={index} style={[index < totalItems - 1 && separatorStyle, itemStyle]}>
            <Left />
            <ZTContentLoader
              width={itemWidth}
              height={itemHeight}
              viewBox={`0 0 ${itemWidth} ${itemHeight}`}
              speed={speed}
            >
              {shapes}
            </ZTContentLoader>
            <Right />
          </View>
        ))}
      </View>
    </ScrollView>
  );
};
