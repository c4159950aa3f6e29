import type { ReactNode } from 'react';
import { Header, type HeaderThemeName } from '@/ui/header/Header';
import { useTheme } from '@/ui/theme/themeContext';
import { ScreenFrame } from './ScreenFrame';

interface DumbTemplateProps {
  children?: ReactNode;
  headerTitle?: string;
  showHeader?: boolean;
  showCartButton?: boolean;
  showBackButton?: boolean;
  theme?: HeaderThemeName;
  boldHeader?: boolean;
  screenName?: string;
}

/** A frame with only a header. It doesn't report views of the screen. @public */
export const DumbTemplate = ({
  children,
  headerTitle,
  showHeader = true,
  showCartButton = true,
  showBackButton = true,
  boldHeader = true,
  ...header
}: DumbTemplateProps) => (
  <ScreenFrame style={{ backgroundColor: useTheme().background }}>
    {showHeader && (
      <Header
        {...header}
        showCartButton={showCartButton}
        showBackButton={showBackButton}
        boldHeader={boldHeader}
        title={headerTitle}
      />
    )}
    {children}
  </ScreenFrame>
);
