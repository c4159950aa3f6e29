import { useTheme } from '@/ui/theme/themeContext';
import { HeaderFrame } from './HeaderFrame';
import type { OrderTemplateProps } from './OrderTemplate';

export type MerchantTemplateProps = Omit<OrderTemplateProps, 'otherViewScreenParams' | 'otherBackClickParams'>;

export const MerchantTemplate = ({
  headerTitle,
  onPressHeaderBack,
  pointerEvent = 'auto',
  backgroundColor,
  fontSize,
  call_screen_focus_logger = true,
  testID,
  ...frame
}: MerchantTemplateProps) => {
  const theme = useTheme();
  return (
    <HeaderFrame
      {...frame}
      isViewReported={call_screen_focus_logger}
      style={{ backgroundColor: backgroundColor || theme.newBackground, pointerEvents: pointerEvent }}
      header={{
        theme: 'newTheme',
        title: headerTitle,
        boldHeader: true,
        showBackButton: true,
        onPressBack: onPressHeaderBack,
        fontSize,
        headerID: testID,
      }}
    />
  );
};
