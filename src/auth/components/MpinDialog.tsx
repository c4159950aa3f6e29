import { type ReactNode, useEffect } from 'react';
import { Text, View } from 'react-native';
import { view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import type { FAIconProps } from '@/ui/icons/FAIcon';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTModal } from '@/ui/modals/ZTModal';
import { customStyles } from '@/ui/styles/customStyles';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

interface MpinDialogProps {
  isVisible?: boolean;
  icon: Pick<FAIconProps, 'icon' | 'size' | 'color'>;
  title: string;
  subtitle?: string;
  popUpName: string;
  screenName: string;
  /** A press beside the dialog. Without it only the buttons take the dialog away. */
  onPressOutside?: () => void;
  /** The buttons, one under another. The last has words alone, or a margin below. */
  children: ReactNode;
}

/** The frame of the dialogs about an MPIN or security questions. */
export const MpinDialog = ({
  isVisible = false,
  icon,
  title,
  subtitle,
  popUpName,
  screenName,
  onPressOutside,
  children,
}: MpinDialogProps) => {
  const styles = useStyles(build);
  useEffect(() => {
    if (!isVisible) return;
    const timestamp = String(Math.trunc(getCurrentTime()));
    view_popup({ parameters: { timestamp, popup_name: popUpName, current_screen_name: screenName } });
  }, [isVisible, popUpName, screenName]);

  if (!isVisible) return null;
  return (
    <ZTModal onCloseModal={onPressOutside ?? null} hasContainer containerStyles={styles.card}>
      <View style={styles.logo}>
        <FAIcon {...icon} />
      </View>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      <View style={styles.buttons}>{children}</View>
    </ZTModal>
  );
};

const { container, logo, title, subtitle, buttonContainer } = customStyles.ztDialog;
const build = (appTheme: Palette) => ({
  card: container({ appTheme, containerStyles: { width: '88%', paddingHorizontal: 20 } }),
  logo: logo(),
  title: title({ appTheme }),
  subtitle: subtitle({ appTheme, subtitleStyles: { marginBottom: 0, color: appTheme.lightBGMid } }),
  buttons: buttonContainer({
    isVerticalButtons: true,
    buttonContainerStyles: { width: '100%', marginTop: 20, marginBottom: 8 },
  }),
});
