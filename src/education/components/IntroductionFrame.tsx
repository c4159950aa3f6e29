import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { Heading } from '@/education/rules/onboardingContent';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { EducationScreenHeader } from './EducationScreenHeader';
import { EducationScreenItemContainer } from './EducationScreenItemContainer';

interface IntroductionFrameProps {
  /** The name under which events report the screen. */
  screenName: string;
  heading: Heading;
  testIds: { HEADER: string; SUB_HEADER: string };
  buttonLabel: string;
  buttonTestID: string;
  onPressButton: () => void;
  children: ReactNode;
}

/** A page that introduces the app to a new owner, with a button to continue. */
export const IntroductionFrame = ({
  screenName,
  heading: { title, subtitle },
  testIds,
  buttonLabel,
  buttonTestID,
  onPressButton,
  children,
}: IntroductionFrameProps) => {
  const styles = useStyles();
  return (
    <SimpleTemplate screenName={screenName} showHeader={false} backgroundColor={styles.footer.backgroundColor}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <EducationScreenHeader headerTitle={title()} testID={testIds.HEADER} />
        <EducationScreenItemContainer title={subtitle?.()} testID={testIds.SUB_HEADER}>
          {children}
        </EducationScreenItemContainer>
      </ScrollView>
      <View style={styles.footer}>
        <LargeButton
          label={buttonLabel}
          onPress={onPressButton}
          rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.arrow.color} />}
          buttonTestID={buttonTestID}
        />
      </View>
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  content: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
  footer: {
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  arrow: { color: theme.colorBGTextHigh },
}));
