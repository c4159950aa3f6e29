import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface EducationFrameProps {
  screenName: string;
  title: string;
  description?: string;
  testIds: { TITLE: string; DESCRIPTION?: string; CONTINUE: string };
  /** Runs after a press on the close icon in the header. Without `onClose`, the header has a back arrow instead. */
  onClose?: () => void;
  onContinue: () => void;
  /** The background colours of the title. */
  gradient?: readonly [string, string, ...string[]];
  children: ReactNode;
}

/** Explains a way to pay, before the owner uses it for the first time. */
export const EducationFrame = ({
  screenName,
  title,
  description,
  testIds,
  onClose,
  onContinue,
  gradient,
  children,
}: EducationFrameProps) => {
  const styles = useStyles();
  const close = onClose && { onPressBack: onClose, iconName: iconNames.XMARK };
  const heading = (
    <Text style={[styles.title, gradient && styles.onGradient]} accessibilityRole="header" {...getID(testIds.TITLE)}>
      {title}
    </Text>
  );
  return (
    <SimpleTemplate screenName={screenName} showCartButton={false} {...close}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {gradient ? (
          <LinearGradient colors={gradient} style={styles.gradient}>
            {heading}
          </LinearGradient>
        ) : (
          heading
        )}
        {description && (
          <Text style={styles.text} {...getID(testIds.DESCRIPTION)}>
            {description}
          </Text>
        )}
        {children}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={onContinue}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />}
          buttonTestID={testIds.CONTINUE}
        />
      </ScreenFoot>
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { gap: 12, paddingVertical: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.page, textAlign: 'center', color: theme.textHigh },
  gradient: { padding: 20, borderRadius: 12 },
  onGradient: { color: theme.lightBGHigh },
  text: { ...Typography.regularText, ...TextSize.lead, textAlign: 'center', color: theme.textMid },
  onButton: { color: theme.colorBGTextHigh },
}));
