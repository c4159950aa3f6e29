import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isNonEnglish } from '@/core/texts';
import { isEmpty } from '@/core/values/isEmpty';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { Spacing } from '@/ui/styles/spacing';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ZTEmptyListProps {
  /** Only shown in Filipino. In English the message is enough. */
  title?: string;
  message?: string;
  /** Replaces the picture, the texts and the button. */
  children?: ReactNode;
  /** An image that replaces the usual illustration. */
  localImage?: ImageSourcePropType;
  /** An element that replaces the usual illustration. If `localImage` is set, this element isn't shown. */
  picture?: ReactNode;
  displayButton?: boolean;
  buttonLabel?: string;
  onButtonPress?: () => void;
  customStyles?: StyleProp<ViewStyle>;
  customTitleStyles?: StyleProp<TextStyle>;
  emptyImageCustomStyles?: ViewStyle;
  buttonStyles?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
}

const useStyles = createStyles((theme) => ({
  block: { ...Containers.columnCenterCenter, flex: 1, marginHorizontal: Spacing.sectionPaddingHorizontal },
  picture: { width: 196, height: 124 },
  words: { alignItems: 'center', marginTop: 20 },
  title: { ...Typography.boldText, ...TextSize.header, marginBottom: 4, textAlign: 'center', color: theme.textHigh },
  message: {
    ...Typography.regularText,
    ...TextSize.text,
    maxWidth: 280,
    letterSpacing: 0.25,
    textAlign: 'center',
    color: theme.textMid,
  },
  button: { alignSelf: 'stretch', marginTop: 20 },
}));

/** Shown in an empty list: a picture, a sentence and a button for the next step. */
export const ZTEmptyList = ({
  title,
  message,
  children,
  localImage,
  picture,
  displayButton = false,
  buttonLabel = '',
  onButtonPress,
  customStyles,
  customTitleStyles,
  emptyImageCustomStyles,
  buttonStyles,
  labelStyles,
}: ZTEmptyListProps) => {
  const styles = useStyles();
  if (children) return <View style={[styles.block, customStyles]}>{children}</View>;
  return (
    <View style={[styles.block, customStyles]}>
      {localImage ? (
        <ZTImage
          source={localImage}
          resizeMode="contain"
          customStyles={[styles.picture, emptyImageCustomStyles as ImageStyle]}
        />
      ) : (
        (picture ?? <ZTIcons icon={illustrationNames.NO_RESULT} iconStyle={emptyImageCustomStyles} />)
      )}
      <View style={styles.words}>
        {title && isNonEnglish() ? <Text style={[styles.title, customTitleStyles]}>{title}</Text> : null}
        {isEmpty(message) ? null : <Text style={styles.message}>{message}</Text>}
      </View>
      <LargeButton
        isVisible={displayButton}
        label={buttonLabel}
        onPress={onButtonPress}
        buttonStyles={[styles.button, buttonStyles]}
        textStyles={labelStyles}
        buttonTestID="empty-list-btn"
      />
    </View>
  );
};
