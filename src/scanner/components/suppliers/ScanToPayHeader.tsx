import type { ReactNode } from 'react';
import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { scannerTexts as texts } from '@/scanner/texts';
import { Header } from '@/ui/header/Header';

/** Opens the page that explains store credit for payments by code. The button to apply for credit is hidden. */
export const explainCredit = () =>
  navigate('LedraStack', {
    screen: 'LedraOnboarding',
    params: { ledraOnBoardingSource: LEDRA_ONBOARDING_SOURCES.SCAN_TO_PAY, showCTAButton: false },
  });

interface ScanToPayHeaderProps {
  title?: string;
  /** Renders the screen's own title instead of `title`. */
  renderTitle?: () => ReactNode;
  showRightIcon?: boolean;
}

export const ScanToPayHeader = ({
  title = texts.SCAN_TO_PAY,
  renderTitle,
  showRightIcon = true,
}: ScanToPayHeaderProps) => (
  <Header
    theme="primary"
    title={title}
    renderMiddleComponent={renderTitle}
    showBackButton
    showCustomButton={showRightIcon}
    customButtonProps={{ iconName: iconNames.CIRCLE_INFO, text: appStrings.HELP, onPress: explainCredit }}
  />
);
