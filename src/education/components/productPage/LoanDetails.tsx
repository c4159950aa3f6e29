import { Text, View } from 'react-native';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { LoanDetailsSection } from '@/education/rules/productSections';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { Section } from './Section';

/** The terms in a table. */
export const LoanDetails = ({ title, sections }: LoanDetailsSection) => {
  const styles = useStyles();
  return (
    <Section title={title} testID={walletOnboardingTestIds.LOAN_DETAILS.LOAN_DETAILS}>
      <View style={styles.table}>
        {sections.map(({ label, description }, index) => (
          <View key={label} style={[styles.row, index > 0 && styles.divided]}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{description}</Text>
          </View>
        ))}
      </View>
    </Section>
  );
};

const text = { fontSize: 13, lineHeight: 18 } as const;

const useStyles = createStyles((theme) => ({
  table: { borderWidth: 1, borderColor: theme.borderTertiary, borderRadius: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, padding: 12 },
  divided: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  label: { ...Typography.regularText, ...text, flexShrink: 1, color: theme.textLow },
  value: { ...Typography.semiBoldText, ...text, flex: 1, textAlign: 'right', color: theme.textHigh },
}));
