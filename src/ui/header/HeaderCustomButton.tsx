import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import type { IconReference } from '@/ui/icons/iconFamilies';
import { WalkthroughTooltip } from '@/ui/overlays/WalkthroughTooltip';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { IconWithWord } from './IconWithWord';

export interface HeaderCustomButtonProps {
  iconName?: IconReference;
  /** The word under the icon. */
  text?: string;
  onPress?: () => void;
  color?: ColorValue;
  /** Despite its name, this is the style of the icon. */
  tutorialStyle?: StyleProp<ViewStyle>;
  testID?: string;
  showToolTip?: boolean;
  tooltipContent?: ReactNode;
  onToolTipClose?: () => void;
  toolTipStyle?: StyleProp<ViewStyle>;
  toolTipArrowStyle?: StyleProp<ViewStyle>;
  toolTipBackGroundStyle?: StyleProp<ViewStyle>;
  toolTipChildWrapperStyle?: StyleProp<ViewStyle>;
}

/** A header's button with an icon and a word, such as "Help". */
export const HeaderCustomButton = ({
  iconName,
  text,
  onPress,
  color,
  tutorialStyle,
  testID = '',
  showToolTip,
  tooltipContent,
  onToolTipClose,
  toolTipStyle,
  toolTipArrowStyle,
  toolTipBackGroundStyle,
  toolTipChildWrapperStyle,
}: HeaderCustomButtonProps) => {
  const theme = useTheme();
  return (
    <WalkthroughTooltip
      isVisible={showToolTip}
      content={tooltipContent}
      onClose={onToolTipClose}
      bubbleStyle={toolTipStyle}
      arrowStyle={toolTipArrowStyle}
      backgroundStyle={toolTipBackGroundStyle}
      childrenWrapperStyle={toolTipChildWrapperStyle}
    >
      <TouchableOpacity onPress={onPress} accessibilityRole="button" accessibilityLabel={text} {...getID(testID)}>
        <IconWithWord
          icon={iconName}
          iconSize={20}
          iconStyle={tutorialStyle}
          word={text}
          color={color || theme.primaryBase}
          style={styles.column}
        />
      </TouchableOpacity>
    </WalkthroughTooltip>
  );
};

const styles = { column: { padding: 7, minWidth: 60 } };
