import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { SupplierLogo } from '@/suppliers/components/SupplierLogo';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { sectionTexts as texts } from '@/wallet/sectionTexts';

interface LockedPaySuppliersProps {
  onPress: () => void;
  title?: string;
  renderTag?: (text: string) => ReactNode;
  /** Shows a tag and an arrow instead of the button. */
  showTag?: boolean;
  imageSize?: number;
  containerStyles?: StyleProp<ViewStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;
}

/** A card that invites the owner to pay suppliers who don't sell in the app. */
export const LockedPaySuppliers = ({
  onPress,
  title = texts.SUPERMARKETS_AT_WHOLESALERS_AVAILABLE,
  renderTag,
  showTag = false,
  imageSize = 44,
  containerStyles,
  textContainerStyles,
  textStyles,
  buttonStyles,
  buttonTextStyles,
}: LockedPaySuppliersProps) => {
  const styles = useStyles();
  const arrow = <FAIcon icon={iconNames.RIGHT_ARROW} size={12} color={styles.label.color} />;
  return (
    <TouchableOpacity
      style={[styles.card, showTag && styles.underTag, containerStyles]}
      activeOpacity={0.8}
      onPress={onPress}
      // If the card contains a button, screen readers treat only that button as a button, and not the whole card.
      accessible={showTag}
      focusable={showTag}
      accessibilityRole={showTag ? 'button' : undefined}
    >
      <SupplierLogo size={imageSize} />
      <View style={[styles.words, { minWidth: scaledWithText(100) }, textContainerStyles]}>
        <Text style={[styles.title, textStyles]}>{title}</Text>
      </View>
      {showTag ? (
        arrow
      ) : (
        <ZTButton
          label={texts.UNLOCK}
          onPress={onPress}
          buttonStyles={[styles.button, buttonStyles]}
          textStyles={[styles.label, buttonTextStyles]}
          rightIconComponent={arrow}
          hitSlop={4}
        />
      )}
      {showTag && renderTag?.(appStrings.TWO_HUNDRED_PLUS_SUPPLIERS)}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...Containers.rowStartCenter,
    flexWrap: 'wrap',
    gap: 12,
    marginHorizontal: 14,
    padding: 8,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.borderSecondary1,
    backgroundColor: theme.surface,
  },
  underTag: { paddingTop: 14 },
  words: { flex: 1 },
  title: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  button: {
    ...Containers.rowCenterCenter,
    flexShrink: 0,
    gap: 6,
    minHeight: 38,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.textPrimary,
  },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
}));
