import { type ComponentType, useEffect, useRef } from 'react';
import {
  type ColorValue,
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { CHARGING_TYPES } from '@/contract/topUps';
import { useRouteParams } from '@/core/useRouteParams';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { iconFamilies } from '@/ui/icons/iconFamilies';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface DrawingProps {
  color?: ColorValue;
  strokeColor?: ColorValue;
  size?: number;
}

/** A choice, and the look of its row. */
interface DateOptionRecord {
  id?: string;
  mode?: string;
  /** One of `CHARGING_TYPES`. */
  chargeType?: string;
  title?: string;
  subtitle?: string;
  showComponent?: boolean;
  backgroundColor?: ColorValue;
  radioOnLeft?: boolean;
  activeRadioButtonColor?: ColorValue;

  // If `asLeftIcon` is true, there is a picture at the left: the first of `image`, `SvgImage` and `FAIconName` that is
  // set.
  asLeftIcon?: boolean;
  image?: ImageSourcePropType | string;
  SvgImage?: ComponentType<DrawingProps>;
  FAIconName?: string;
  iconColor?: ColorValue;
  iconStrokeColor?: ColorValue;
  size?: number;
  iconStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;

  /** Shows a check mark instead of a radio button. */
  optionAsCheckBox?: boolean;
  isDisabled?: boolean;
  hideButtonOnDisabled?: boolean;
  /** Shows neither a check mark nor a radio button. */
  noInteractions?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
}

type PickedOption = Required<Pick<DateOptionRecord, 'id' | 'mode' | 'title' | 'chargeType'>>;

interface DateOptionProps {
  dateOption: DateOptionRecord;
  onPress?: (option: PickedOption) => void;
  isSelected?: boolean;
  testID?: string;
}

/** One of several choices, such as the day on which a rider collects money. */
export const DateOption = ({ dateOption, onPress, isSelected = false, testID }: DateOptionProps) => {
  const { id = '', showComponent = true } = dateOption;
  const { merchantId } = useRouteParams<{ merchantId: string }>();
  const isReported = useRef(false);
  useEffect(() => {
    if (!showComponent || isReported.current) return;
    isReported.current = true;
    callTTIEvent({
      current_screen_name: screenNames.PaymentActivity,
      previousScreenName: screenNames.DeliveryDateSelectionActivity,
      merchantId,
      startTimeToInteractionKey: storageKeys.TTI_START_PAYMENT_ACTIVITY,
      componentName: ttiComponentNames.PAYMENT_ACTIVITY[id],
    });
  }, [showComponent]);
  return showComponent ? (
    <Row dateOption={dateOption} onPress={onPress} isSelected={isSelected} testID={testID} />
  ) : null;
};

const Row = ({ dateOption, onPress, isSelected = false, testID }: DateOptionProps) => {
  const styles = useStyles();
  const { id = '', mode = '', title = '', subtitle = '', chargeType = CHARGING_TYPES.FREE } = dateOption;
  const { radioOnLeft = true, isDisabled = false, hideButtonOnDisabled = true, noInteractions = false } = dateOption;
  const hasLeftMark = radioOnLeft && !isDisabled && !noInteractions;
  const hasRightMark = !radioOnLeft && !noInteractions && !(isDisabled && hideButtonOnDisabled);
  const mark = (
    <FAIcon
      icon={isSelected ? (dateOption.optionAsCheckBox ? iconNames.CIRCLE_CHECK : 'circle-dot') : iconNames.CIRCLE}
      iconType={isSelected ? iconFamilies.fAS : iconFamilies.fAR}
      size={24}
      color={isSelected ? dateOption.activeRadioButtonColor || styles.mark.color : styles.ring.color}
    />
  );
  return (
    <TouchableOpacity
      style={[
        styles.row,
        { backgroundColor: dateOption.backgroundColor || styles.row.backgroundColor },
        dateOption.containerStyles,
      ]}
      onPress={() => onPress?.({ id, mode, title, chargeType })}
      disabled={isDisabled}
      activeOpacity={0.8}
      accessibilityRole={dateOption.optionAsCheckBox ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      aria-disabled={isDisabled}
      {...getID(testID)}
    >
      {hasLeftMark && mark}
      {dateOption.asLeftIcon && <Picture option={dateOption} />}
      <View style={styles.words}>
        <Text style={[styles.title, isDisabled && styles.off, dateOption.titleStyle]}>{title}</Text>
        {subtitle ? <Text style={[styles.subtitle, dateOption.subtitleStyle]}>{subtitle}</Text> : null}
      </View>
      {hasRightMark && mark}
    </TouchableOpacity>
  );
};

const Picture = ({ option }: { option: DateOptionRecord }) => {
  const styles = useStyles();
  const { image, SvgImage, FAIconName, isDisabled, iconColor, iconStrokeColor, size = 24, iconStyle } = option;
  const draw = () => {
    if (image === 'tokara.png') return <ZTIcons icon={illustrationNames.BRI_VO_WALLET} width={size} height={size} />;
    if (image) {
      const source = typeof image === 'string' ? { uri: image } : image;
      return <ZTImage source={source} customStyles={{ width: size, height: size }} resizeMode="contain" />;
    }
    const color = isDisabled ? styles.off.color : iconColor || styles.mark.color;
    if (SvgImage) return <SvgImage color={color} strokeColor={iconStrokeColor} size={size} />;
    return FAIconName ? <FAIcon icon={FAIconName} size={size} color={color} style={iconStyle} /> : null;
  };
  return <View style={option.iconContainerStyle}>{draw()}</View>;
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 14,
    backgroundColor: theme.surface,
  },
  mark: { color: theme.primaryBase },
  ring: { color: theme.borderSecondary },
  words: { flex: 1 },
  title: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  subtitle: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  off: { color: theme.textDisabled },
}));
