import { useRef, useState } from 'react';
import { type GestureResponderEvent, Text, View } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { type OptionsProps, reportOptionTap } from './answering';

interface SliderOptionProps extends Omit<OptionsProps, 'options'> {
  minValue?: number;
  maxValue?: number;
  step?: number;
  prefix?: string;
  suffix?: string;
}

const width = 270;
const thumb = 44;

/** A slider for a number. The answer is sent when the owner lets go. */
export const SliderOption = ({
  minValue = 1,
  maxValue = 5,
  step = 1,
  prefix = '',
  suffix = '',
  onSubmit,
  screenName,
}: SliderOptionProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const [value, setValue] = useState(minValue);
  /** The distance from the left of the screen to the track. */
  const origin = useRef(0);
  const range = Math.max(maxValue - minValue, step);
  const place = ((value - minValue) / range) * (width - thumb);
  const text = (shown: number) => `${prefix}${shown} ${suffix}${shown === maxValue ? '+' : ''}`;

  const follow = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const steps = Math.round((((pageX - origin.current - thumb / 2) / (width - thumb)) * range) / step);
    const next = Math.min(maxValue, Math.max(minValue, Number((minValue + steps * step).toFixed(6))));
    setValue(next);
    return next;
  };
  const answer = (chosen: number) => {
    reportOptionTap(ButtonNames.DripQuestionsSurvey.SliderValue, screenName);
    onSubmit([text(chosen)]);
  };
  return (
    <View
      style={styles.scale}
      accessible
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) => {
        if (actionName === 'activate') answer(value);
        else if (actionName === 'increment') setValue(Math.min(maxValue, value + step));
        else setValue(Math.max(minValue, value - step));
      }}
      aria-valuemin={minValue}
      aria-valuemax={maxValue}
      aria-valuenow={value}
      aria-valuetext={text(value)}
      testID="question-scale"
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(touch) => {
        origin.current = touch.nativeEvent.pageX - touch.nativeEvent.locationX;
        follow(touch);
      }}
      onResponderMove={follow}
      onResponderRelease={(touch) => answer(follow(touch))}
    >
      <View style={[styles.place, { left: place }]}>
        <Text style={styles.value} numberOfLines={1}>
          {text(value)}
        </Text>
      </View>
      <View style={styles.track} />
      <View style={[styles.thumb, { left: place }]}>
        <FAIcon icon={iconNames.CHEVRON_LEFT} size={12} color={theme.contrastHigh} />
        <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={theme.contrastHigh} />
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  scale: { alignSelf: 'center', width, height: 72 },
  // This box is as wide as the slider's handle, so that its text is centred above the handle. The text is wider than
  // the box.
  place: {
    position: 'absolute',
    top: 0,
    width: thumb,
    alignItems: 'center',
    overflow: 'visible',
    pointerEvents: 'none',
  },
  value: { ...Typography.boldText, ...TextSize.row, width: 100, textAlign: 'center', color: theme.textHigh },
  track: {
    position: 'absolute',
    top: 42,
    width,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.highlight,
    pointerEvents: 'none',
  },
  thumb: {
    position: 'absolute',
    top: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: thumb,
    height: thumb,
    borderRadius: thumb / 2,
    backgroundColor: theme.primaryBase,
    pointerEvents: 'none',
  },
}));
