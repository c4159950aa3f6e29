import type { ReactNode } from 'react';
import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { createStyles } from '@/ui/theme/createStyles';
import { PageHeading } from './PageHeading';
import { ScreenFoot } from './ScreenFoot';

interface CameraNoticeProps {
  title: string;
  text?: string;
  /** The buttons below the notice. */
  children: ReactNode;
}

/** A notice that is shown instead of the camera. */
export const CameraNotice = ({ title, text, children }: CameraNoticeProps) => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <View style={styles.notice}>
        <PageHeading
          picture={<FAIcon icon={iconNames.CAMERA} size={56} color={styles.icon.color} />}
          title={title}
          text={text}
        />
      </View>
      <ScreenFoot>{children}</ScreenFoot>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.surface },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  icon: { color: theme.textDisabled },
}));
