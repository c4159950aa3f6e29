import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { IconWithWord } from '@/ui/header/IconWithWord';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ReturnNoticeProps {
  icon: string;
  title: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The state of a return, as a picture and a short text. A button closes the screen. */
export const ReturnNotice = ({ icon, title, onClose, style, children }: ReturnNoticeProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.area, style]}>
      <TouchableOpacity
        style={styles.close}
        onPress={onClose}
        accessibilityRole="button"
        accessibilityLabel={appStrings.CLOSE}
        testID="return-close"
      >
        <IconWithWord icon={iconNames.CLOSE} word={appStrings.CLOSE} color={styles.mark.color} />
      </TouchableOpacity>
      <ZTIcons icon={icon} />
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  area: { alignItems: 'center', minHeight: 376, paddingTop: 55, paddingHorizontal: 24 },
  close: { position: 'absolute', top: 6, left: 0, width: 56 },
  mark: { color: theme.textPrimary },
  title: { ...Typography.boldText, ...TextSize.header, marginTop: 16, textAlign: 'center', color: theme.textHigh },
}));
