import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

export interface FieldCaptions {
  label?: string;
  rightLabel?: string;
  /** A hint or an error under the box. It is hidden until the owner has used the field. */
  bottomLabel?: string;
  containerStyles?: StyleProp<ViewStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
  rightLabelStyles?: StyleProp<TextStyle>;
  bottomLabelStyles?: StyleProp<TextStyle>;
}

interface FieldFrameProps extends FieldCaptions {
  children: ReactNode;
  rightLabelElement?: ReactNode;
  error?: string;
  errorIcon?: string;
  isInUse?: boolean;
  isTouched: boolean;
  /** The field is empty, but it is required. */
  isMissing?: boolean;
  isDisabled?: boolean;
  /** Makes the box a button. */
  onPress?: () => void;
  isPressDisabled?: boolean;
  pressLabel?: string;
  pointerEvents?: ViewStyle['pointerEvents'];
  frameID?: string;
  partsID?: string;
}

const captionHeight = 18;
const { LABEL_CONTAINER, LABEL, RIGHT_LABEL, INPUT_CONTAINER, INPUT_CONTAINER_1 } = testIdSuffixes.ZT_TEXT_INPUT;
const { INPUT_ERROR_CONTAINER, INPUT_ERROR_TXT, INPUT_BOTTOM_TXT } = testIdSuffixes.ZT_TEXT_INPUT;

/** The frame of all text fields: labels above, a white box, and a hint or an error under it. */
export const FieldFrame = ({
  children,
  label,
  rightLabel,
  rightLabelElement,
  bottomLabel,
  error,
  errorIcon = iconNames.CIRCLE_EXCLAMATION,
  isInUse = false,
  isTouched,
  isMissing = false,
  isDisabled = false,
  onPress,
  isPressDisabled = false,
  pressLabel,
  pointerEvents = 'auto',
  frameID,
  partsID,
  ...custom
}: FieldFrameProps) => {
  const styles = useStyles();
  const id = (suffix: string) => (partsID ? getID(partsID + suffix) : {});
  const disabledCaption = isDisabled && styles.disabledCaption;
  const hasLabels = Boolean(label || rightLabel || rightLabelElement);
  // An empty required field has a red border, so it needs a hint that explains the border.
  const hint = isTouched && !isDisabled && !error ? bottomLabel || (isMissing ? uiTexts.REQUIRED : '') : '';
  const box = [
    styles.box,
    isMissing && styles.boxInError,
    isInUse && styles.boxInUse,
    custom.contentStyles,
    !isTouched && styles.boxAtRest,
    Boolean(error) && styles.boxInError,
    isDisabled && styles.boxDisabled,
  ];
  const content = (
    <View style={[styles.wrapper, custom.wrapperStyles]} {...id(INPUT_CONTAINER_1)}>
      {children}
    </View>
  );
  return (
    <View
      style={[
        !hasLabels && styles.noLabels,
        hint || error ? styles.underCaption : styles.underBox,
        { pointerEvents },
        custom.containerStyles,
      ]}
      {...getID(frameID)}
    >
      {hasLabels && (
        <View style={styles.labels} {...id(LABEL_CONTAINER)}>
          <Text style={[styles.label, custom.labelStyles, disabledCaption]} {...id(LABEL)}>
            {label}
          </Text>
          <View style={styles.rightLabels}>
            {rightLabel ? (
              <Text style={[styles.rightLabel, custom.rightLabelStyles, disabledCaption]} {...id(RIGHT_LABEL)}>
                {rightLabel}
              </Text>
            ) : null}
            {rightLabelElement}
          </View>
        </View>
      )}
      {onPress ? (
        <TouchableOpacity
          style={box}
          activeOpacity={0.8}
          onPress={onPress}
          disabled={isPressDisabled}
          accessibilityRole="button"
          accessibilityLabel={pressLabel}
          aria-disabled={isPressDisabled}
          {...id(INPUT_CONTAINER)}
        >
          {content}
        </TouchableOpacity>
      ) : (
        <View style={box} {...id(INPUT_CONTAINER)}>
          {content}
        </View>
      )}
      {error ? (
        <View style={styles.error} accessibilityLiveRegion="polite" {...id(INPUT_ERROR_CONTAINER)}>
          {errorIcon ? <FAIcon icon={errorIcon} size={16} color={styles.errorText.color} /> : null}
          <Text style={styles.errorText} {...id(INPUT_ERROR_TXT)}>
            {error}
          </Text>
        </View>
      ) : null}
      {hint ? (
        <Text
          style={[styles.hint, isMissing && styles.missingHint, custom.bottomLabelStyles]}
          {...id(INPUT_BOTTOM_TXT)}
        >
          {hint}
        </Text>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => {
  const caption = { ...Typography.semiBoldText, fontSize: 13, lineHeight: captionHeight, color: theme.textMid };
  return {
    noLabels: { paddingTop: captionHeight },
    underBox: { paddingBottom: captionHeight },
    /** Leaves space below a hint or an error, so that it doesn't seem to belong to the next field. */
    underCaption: { paddingBottom: 14 },
    labels: { ...Containers.rowBetweenStretch, minHeight: captionHeight, paddingBottom: 4 },
    label: { ...caption, flexShrink: 1, paddingLeft: 4 },
    rightLabels: { ...Containers.rowStartCenter, flexShrink: 0 },
    rightLabel: { ...caption, color: theme.textLow, paddingRight: 4 },
    disabledCaption: { color: theme.textLow },
    box: {
      flexDirection: 'row',
      minHeight: 60,
      paddingHorizontal: 16,
      borderRadius: 16,
      borderWidth: 2,
      borderColor: theme.borderSecondary,
      backgroundColor: theme.colorBGTextHigh,
    },
    boxInUse: { borderColor: theme.primaryLight },
    boxAtRest: { borderColor: theme.borderSecondary },
    boxInError: { borderColor: theme.negativeBase },
    boxDisabled: { borderColor: theme.borderSecondary, backgroundColor: theme.highlight },
    wrapper: { flex: 1, ...Containers.rowStartCenter, gap: 12 },
    error: { ...Containers.rowStartStart, gap: 6, paddingVertical: 4, paddingLeft: 4 },
    errorText: { ...caption, flexShrink: 1, color: theme.errorText },
    hint: { ...caption, paddingTop: 4, paddingLeft: 4 },
    missingHint: { color: theme.errorText },
  };
});
