import type { Ref } from 'react';
import { ScrollView, Text } from 'react-native';
import type { CategoryRecord } from '@/contract/records/category';
import { disclaimerTexts as texts } from '@/goods/disclaimerTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DisclaimerBottomSheetProps {
  ref: Ref<BottomSheet>;
  disclaimer: NonNullable<CategoryRecord['disclaimer']>;
  onBackgroundClose: () => void;
  onIunderstandPress?: () => void;
}

/** The full text of a category's notice. */
export const DisclaimerBottomSheet = ({
  ref,
  disclaimer: { header, description },
  onBackgroundClose,
  onIunderstandPress,
}: DisclaimerBottomSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet ref={ref} hasDraggableIcon={false} onBackgroundClose={onBackgroundClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <ZTIcons icon={illustrationNames.INFO} />
        <Text style={styles.header}>{header}</Text>
        <Text style={styles.description}>{description}</Text>
      </ScrollView>
      <ScreenFoot>
        <LargeButton label={texts.I_UNDERSTAND} onPress={onIunderstandPress} buttonTestID="disclaimer-understood" />
      </ScreenFoot>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { alignItems: 'center', gap: 8, paddingTop: 24, paddingHorizontal: 14 },
  header: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  description: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
}));
