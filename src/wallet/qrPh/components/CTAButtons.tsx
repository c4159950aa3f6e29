import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { createStyles } from '@/ui/theme/createStyles';

interface CTAButtonsProps {
  primaryButtonText: string;
  onPrimaryButtonPress: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  /** Shown above the buttons. */
  caption?: ReactNode;
  testID?: string;
}

/** The main buttons at the foot of a screen. */
export const CTAButtons = ({
  primaryButtonText,
  onPrimaryButtonPress,
  secondaryButtonText = '',
  onSecondaryButtonPress,
  caption,
  testID = '',
}: CTAButtonsProps) => (
  <View style={useStyles().foot}>
    {caption}
    <LargeButton
      label={primaryButtonText}
      onPress={onPrimaryButtonPress}
      buttonTestID={`${testID}-${primaryButtonText}`}
    />
    {secondaryButtonText ? (
      <LargeButton
        isPlain
        label={secondaryButtonText}
        onPress={onSecondaryButtonPress}
        buttonTestID={`${testID}-${secondaryButtonText}`}
      />
    ) : null}
  </View>
);

const useStyles = createStyles((theme) => ({
  foot: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
}));
