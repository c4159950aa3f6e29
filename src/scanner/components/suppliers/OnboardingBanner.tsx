import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { ledraScreenTestIds } from '@/credit/testIds';
import { scannerTexts as texts } from '@/scanner/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface OnboardingBannerProps {
  isOnboarded?: boolean;
  leftHeader?: () => ReactNode;
}

const { LEDRA_SCAN_TO_PAY, CONTENT, BANNER } = ledraScreenTestIds.SCAN_TO_PAY;

/** Explains how to pay by code. For an owner who has done this before, it shows only a picture. */
export const OnboardingBanner = ({ isOnboarded = false, leftHeader }: OnboardingBannerProps) => {
  const styles = useStyles();
  if (isOnboarded) {
    return (
      <View style={styles.small}>
        <ZTIcons icon={illustrationNames.PAYMENTS} />
      </View>
    );
  }
  return (
    <>
      {leftHeader?.()}
      <Text style={styles.line} {...getID(LEDRA_SCAN_TO_PAY + CONTENT)}>
        {`${texts.MAGBAYAD_NA_GAMIT_ANG_IYONG} ${LEDRA_REBRANDING.Ledra}! 🛒`}
      </Text>
      <View style={styles.large} {...getID(LEDRA_SCAN_TO_PAY + BANNER)}>
        <ZTIcons icon={illustrationNames.PHOTO_QR} width={294} height={186} />
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  small: { alignItems: 'center', marginTop: 8 },
  line: { ...Typography.regularText, ...TextSize.lead, paddingHorizontal: 24, color: theme.textMid },
  large: { alignItems: 'center', marginTop: 12, paddingVertical: 24 },
}));
