import { memo, type ReactNode, type Ref } from 'react';
import { Text, View } from 'react-native';
import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { signInTexts as texts } from '@/auth/signInTexts';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';
import { customStyles } from '@/ui/styles/customStyles';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { HotlineButton } from './HotlineButton';

interface HelpSheetProps {
  ref: Ref<BottomSheet>;
  screenName: string;
  title?: string;
  /** A button for another way to get help. */
  children?: ReactNode;
}

/** Offers a call to whoever can't go on. */
export const HelpSheet = memo(
  ({ ref, screenName, title = verifyOtpTexts.resendButton.subHeader, children }: HelpSheetProps) => {
    const styles = useStyles(build);
    return (
      <ZTBottomSheet ref={ref} maxHeight={children ? 240 : 184} testID="help-sheet">
        <View style={styles.content}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.text}>{texts.HELP_IS_A_CALL_AWAY}</Text>
          <HotlineButton screenName={screenName} />
          {children}
        </View>
      </ZTBottomSheet>
    );
  },
);

const { header, message, container } = customStyles.bottomSheet;
const build = (theme: Palette) => ({
  content: { ...container, paddingHorizontal: 20 },
  title: header(theme),
  text: { ...message(theme), flex: 1 },
});
