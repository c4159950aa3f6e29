import { type ColorValue, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useGoBack } from '@/core/useGoBack';
import { exitApp } from '@/platform/device/backButton';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { BackButton } from './BackButton';

interface AdhocHeaderProps {
  textToDisplay?: string;
  isRegularText?: boolean;
  textAlignment?: TextStyle['textAlign'];
  /** The colour of a regular heading. */
  headerColor?: ColorValue;
  /** The colour of a bold heading, the back button and the step. */
  headerTextColor?: ColorValue;
  headerBGColor?: ColorValue;
  customStyles?: StyleProp<TextStyle>;
  shadowStyles?: StyleProp<ViewStyle>;
  /** The user's current step, out of four. */
  stepNumber?: number;
  showBackButton?: boolean;
  /** If true, the back button leaves the screen. Otherwise it closes the app. */
  ifGoBack?: boolean;
  iconText?: string;
  adhocHeaderId?: string;
  screenName?: string;
}

const stepCount = 4;

/** The top bar of screens that use no template. It shows a heading and, with `stepNumber`, "Step 2 of 4". */
export const AdhocHeader = ({
  textToDisplay,
  isRegularText,
  textAlignment = 'center',
  headerColor,
  headerTextColor,
  headerBGColor,
  customStyles,
  shadowStyles,
  stepNumber,
  showBackButton = false,
  ifGoBack,
  iconText,
  adhocHeaderId = '',
  screenName = '',
}: AdhocHeaderProps) => {
  const styles = useStyles();
  const goBack = useGoBack();
  const color = isRegularText ? headerColor : headerTextColor;
  return (
    <View style={[styles.bar, shadowStyles, styles.ground, headerBGColor ? { backgroundColor: headerBGColor } : null]}>
      {showBackButton && (
        <BackButton
          showBackButton
          onPress={ifGoBack ? goBack : exitApp}
          color={headerTextColor}
          iconText={iconText}
          testID={adhocHeaderId}
          screenName={screenName}
        />
      )}
      <View style={[styles.text, showBackButton && styles.textBesideBack]}>
        <Text
          accessibilityRole="header"
          style={[
            isRegularText ? styles.regular : styles.bold,
            color ? { color } : null,
            { textAlign: textAlignment },
            customStyles,
          ]}
          {...getID(adhocHeaderId && `${adhocHeaderId}-header`)}
        >
          {textToDisplay}
        </Text>
        {stepNumber ? (
          <Text
            style={[styles.step, headerTextColor ? { color: headerTextColor } : null, { textAlign: textAlignment }]}
          >
            {uiTexts.STEP_OF(stepNumber, stepCount)}
          </Text>
        ) : null}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { ...Containers.rowStartCenter, elevation: 8 },
  ground: { minHeight: 60, backgroundColor: theme.simpleHeaderBackground },
  text: { flex: 1, paddingHorizontal: 14 },
  // This padding is as wide as the back button on the left, so that a centred heading is in the middle.
  textBesideBack: { paddingLeft: 0, paddingRight: 56 },
  regular: { ...Typography.regularText, fontSize: 18, lineHeight: 28, color: theme.primaryText },
  bold: { ...Typography.boldText, fontSize: 18, lineHeight: 28, color: theme.simpleHeaderText },
  step: { ...Typography.mediumText, color: theme.primaryText },
}));
