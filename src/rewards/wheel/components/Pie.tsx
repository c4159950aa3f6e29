import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Text } from 'react-native-svg';
import { PlannedMotion } from '@/platform/views/plannedMotion';
import {
  FONT_SIZE,
  ONE_TURN,
  PRIZE_EMPHASIS_INPUT_RANGE,
  SLICE_IMAGE_SIZE,
} from '@/rewards/wheel/rules/spinWheelConstants';
import { type RewardOption, segmentPalette, slicePath } from '@/rewards/wheel/rules/wheel';
import { ZTImage } from '@/ui/components/ZTImage';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

interface PieProps {
  options: readonly RewardOption[];
  size: number;
  /** The slice that blinks after the wheel has stopped. */
  wonIndex?: number;
}

/** The slices are drawn in a square with sides of this length. */
const side = 390;
const radius = side / 2;
const lineHeight = 17;
/** The slice with the prize blinks: it changes between white and its own colour. */
const blink = { times: PRIZE_EMPHASIS_INPUT_RANGE, values: [1, 0, 1, 0, 1, 0] };

const ArcLabel = ({ name = '', isOnYellow }: { name?: string; isOnYellow: boolean }) => {
  const theme = useTheme();
  return name.split(' ').map((word, line) => (
    <Text
      key={line}
      x={radius}
      y={radius / 2 - 68 + lineHeight * line}
      textAnchor="middle"
      fontFamily={Typography.boldText.fontFamily}
      fontSize={FONT_SIZE}
      letterSpacing={0.07 * FONT_SIZE}
      fill={isOnYellow ? theme.flamingo : theme.colorBGTextHigh}
    >
      {word}
    </Text>
  ));
};

/** The slices with their names and pictures. The first slice points up. */
export const Pie = memo(({ options, size, wonIndex }: PieProps) => {
  const theme = useTheme();
  const colors = segmentPalette(options, theme);
  const path = slicePath(options.length, radius);
  const turnOf = (index: number) => (index * ONE_TURN) / options.length;
  const strengthOf = (index: number) => (wonIndex === undefined || wonIndex === index ? 1 : 0.5);
  const picture = (SLICE_IMAGE_SIZE * size) / side;
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: theme.colorBGTextHigh }]}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        {options.map(({ id, name }, index) => {
          const color = colors[index % colors.length];
          return (
            <G key={id} transform={`rotate(${turnOf(index)} ${radius} ${radius})`} opacity={strengthOf(index)}>
              <Path d={path} fill={color} />
              <ArcLabel name={name} isOnYellow={color === theme.brightSun} />
            </G>
          );
        })}
      </Svg>
      {wonIndex !== undefined && (
        <PlannedMotion property="opacity" plan={blink} style={[StyleSheet.absoluteFill, styles.light]}>
          <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
            <Path
              d={path}
              fill={theme.colorBGTextHigh}
              fillOpacity={0.7}
              transform={`rotate(${turnOf(wonIndex)} ${radius} ${radius})`}
            />
          </Svg>
        </PlannedMotion>
      )}
      {options.map(({ id, image }, index) => (
        <View
          key={id}
          style={[
            StyleSheet.absoluteFill,
            { alignItems: 'center', paddingTop: size / 4 - picture / 2 },
            { opacity: strengthOf(index), transform: [{ rotate: `${turnOf(index)}deg` }] },
          ]}
        >
          {image ? (
            <ZTImage source={{ uri: image }} customStyles={{ width: picture, height: picture }} resizeMode="cover" />
          ) : null}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  disc: { borderRadius: 999, overflow: 'hidden' },
  light: { pointerEvents: 'none' },
});
