import { View } from 'react-native';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { LoanDetailsSection } from '@/education/rules/productSections';
import { SummaryLine } from '@/ui/components/SummaryLine';
import { cardEdge } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';
import { Section } from './Section';

export const LoanDetails = ({ title, sections }: LoanDetailsSection) => {
  const styles = useStyles();
  return (
    <Section title={title} testID={walletOnboardingTestIds.LOAN_DETAILS.LOAN_DETAILS}>
      <View style={styles.table}>
        {sections.map(({ label, description }, index) => (
          <SummaryLine
            key={label}
            title={label}
            description={description}
            containerStyles={styles.row}
            noLine={index === sections.length - 1}
          />
        ))}
      </View>
    </Section>
  );
};

const useStyles = createStyles((theme) => ({
  table: cardEdge(theme),
  row: { paddingVertical: 12, paddingHorizontal: 12 },
}));
