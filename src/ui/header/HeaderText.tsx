import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { fitTitle, titleGrowth } from './fitTitle';
import type { HeaderTheme } from './headerTheme';

export interface HeaderTextProps {
  showBackButton?: boolean;
  boldHeader?: boolean;
  title?: string | number;
  headerTheme: HeaderTheme;
  fontSize?: number;
  subHeader?: string;
  titleStyle?: StyleProp<TextStyle>;
  headerTextID?: string;
  /** The number of buttons on the right of the title. */
  buttons?: number;
}

const { screenHeaderBoldText, screenLightHeaderText, largeHeaderFontSize, largerFontSize, mediumText } = Typography;

export const HeaderText = ({
  showBackButton,
  boldHeader,
  title = '',
  headerTheme,
  fontSize,
  subHeader,
  titleStyle,
  headerTextID = '',
  buttons,
}: HeaderTextProps) => {
  const theme = useTheme();
  const fitting = fitTitle(title, buttons);
  const heading = (
    <Text
      numberOfLines={subHeader ? 1 : fitting.numberOfLines}
      maxFontSizeMultiplier={titleGrowth}
      accessibilityRole="header"
      style={[
        boldHeader ? screenHeaderBoldText : screenLightHeaderText,
        {
          fontSize: fontSize ?? (boldHeader ? largeHeaderFontSize : largerFontSize),
          color: headerTheme.textColor ?? headerTheme.buttonColor,
          textAlign: 'left',
        },
        fitting.style,
        !showBackButton && { paddingVertical: 12 },
        titleStyle,
      ]}
      {...(subHeader ? {} : getID(`${headerTextID}-${title}`))}
    >
      {title}
    </Text>
  );
  if (!subHeader) return heading;
  return (
    <View style={{ ...Containers.columnCenterStart, flex: 1 }}>
      {heading}
      <Text style={{ ...mediumText, color: theme.primaryText }} numberOfLines={1}>
        {subHeader}
      </Text>
    </View>
  );
};
