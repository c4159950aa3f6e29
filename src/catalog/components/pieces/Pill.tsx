import { type ImageStyle, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface PillProps {
  text?: string;
  icon?: string;
  iconColor?: string;
  showIcon?: boolean;
  showImage?: boolean;
  image?: string;
  showSvgUri?: boolean;
  svgUri?: string;
  containerStyles?: StyleProp<ViewStyle>;
  iconContainerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  numOfLines?: number;
}

/** A round label: an icon or a picture, and then a short text. */
export const Pill = ({
  text = '',
  icon = iconNames.BOLT,
  iconColor = '',
  showIcon = true,
  showImage = false,
  image = '',
  showSvgUri = false,
  svgUri = '',
  containerStyles,
  iconContainerStyles,
  textStyles,
  numOfLines,
}: PillProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const picture = (uri: string, size: ImageStyle) => (
    <ZTImage isFastImage source={{ uri }} customStyles={size} resizeMode="contain" />
  );
  return (
    <View style={[styles.pill, containerStyles]}>
      {showIcon || showImage || showSvgUri ? (
        <View style={iconContainerStyles}>
          {showIcon && icon ? <FAIcon icon={icon} size={14} color={iconColor || theme.lightningBoltColor} /> : null}
          {showImage && image ? picture(image, styles.whole) : null}
          {showSvgUri && svgUri ? picture(svgUri, styles.svg) : null}
        </View>
      ) : null}
      <Text style={[styles.text, textStyles]} numberOfLines={numOfLines}>
        {text}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 100,
    backgroundColor: theme.accentBase,
  },
  whole: { width: '100%', height: '100%' },
  svg: { width: 20, height: 20 },
  text: { ...Typography.mediumText, ...TextSize.note, flexShrink: 1, color: theme.colorBGTextHigh },
}));
