import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { HowItWorksSection } from '@/education/rules/productSections';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { PointText, Section } from './Section';

const ids = walletOnboardingTestIds.HOW_IT_WORKS;

export const HowItWorks = ({ title, sections, showSteps, backgroundColor, additionalInfo }: HowItWorksSection) => {
  const styles = useStyles();
  return (
    <Section
      title={title}
      testID={ids.HOW_IT_WORKS}
      style={[styles.section, backgroundColor ? { backgroundColor } : null]}
    >
      {sections.map(({ label, description, textRow }, index) => (
        <View key={index} style={styles.step}>
          {showSteps ? (
            <>
              {index < sections.length - 1 ? <View style={styles.line} /> : null}
              <View style={styles.badge}>
                <Text style={styles.number}>{index + 1}</Text>
              </View>
            </>
          ) : (
            <FAIcon icon={iconNames.CHECK_CIRCLE} size={20} color={styles.number.color} />
          )}
          <PointText
            label={label}
            description={description}
            isInline={textRow}
            style={[styles.words, showSteps && styles.besideBadge]}
            testID={`${ids.HOW_IT_WORKS}-${ids.OPTION}-${index}`}
          />
        </View>
      ))}
      {additionalInfo ? (
        <View style={styles.note}>
          <FAIcon icon={additionalInfo.icon} size={18} color={styles.noteText.color} />
          <Text style={styles.noteText}>{additionalInfo.title}</Text>
        </View>
      ) : null}
    </Section>
  );
};

const useStyles = createStyles((theme) => ({
  section: { gap: 16, backgroundColor: theme.primaryBG3Color },
  step: { flexDirection: 'row', gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.surface,
  },
  // A vertical line from the badge of this step to the badge of the next step.
  line: { position: 'absolute', left: 15, top: 16, bottom: -32, width: 2, backgroundColor: theme.surface },
  number: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textPrimary },
  words: { flex: 1 },
  besideBadge: { paddingTop: 6 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: theme.primaryBG4Color,
  },
  noteText: { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
}));
