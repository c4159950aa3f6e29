import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CameraNoticeProps {
  title: string;
  text: string;
  /** The ways on. */
  children: ReactNode;
}

/** Stands where the camera would be. */
export const CameraNotice = ({ title, text, children }: CameraNoticeProps) => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <View style={styles.notice}>
        <FAIcon icon={iconNames.CAMERA} size={56} color={styles.icon.color} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <View style={styles.foot}>{children}</View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.surface },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  icon: { color: theme.textDisabled },
  title: { ...Typography.boldText, fontSize: 24, lineHeight: 34, textAlign: 'center', color: theme.textHigh },
  text: {
    ...Typography.regularText,
    maxWidth: 300,
    fontSize: 15,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.textMid,
  },
  foot: { gap: 8, paddingTop: 8, paddingBottom: 24, paddingHorizontal: 14 },
}));
