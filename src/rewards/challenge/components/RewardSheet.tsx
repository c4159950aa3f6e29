import type { ReactNode, RefObject } from 'react';
import { ScrollView, Text } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { SheetCross } from './SheetCross';

interface RewardSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  maxHeight: number;
  title: string;
  text: string;
  onClose: () => void;
  testID: string;
  /** Confetti that falls in front of the sheet. */
  confetti?: ReactNode;
  children: ReactNode;
}

/** Opens when the owner has entered a price for each product of the week. A press beside it doesn't close it. */
export const RewardSheet = ({
  sheetRef,
  maxHeight,
  title,
  text,
  onClose,
  testID,
  confetti,
  children,
}: RewardSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet
      isBare
      ref={sheetRef}
      maxHeight={maxHeight}
      onBackgroundClose={null}
      onRequestClose={onClose}
      sheetBackgroundColor={styles.ground.backgroundColor}
      testID={testID}
    >
      <SheetCross onPress={onClose} testID={`${testID}close-icon-btn`} />
      <ScrollView contentContainerStyle={styles.content}>
        <ZTIcons icon={illustrationNames.REWARD} />
        <Text style={styles.title} accessibilityRole="header" {...getID(`${testID}header-txt`)}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {children}
      </ScrollView>
      {confetti}
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  ground: { backgroundColor: theme.valuroRewardBottomSheetBackground },
  content: { alignItems: 'center', gap: 4, paddingTop: 28, paddingHorizontal: 24, paddingBottom: 16 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
}));
