import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { ShownBill } from '@/credit/loanCenter/rules/myBills';
import { texts } from '@/credit/loanCenter/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { BillCard } from './BillCard';

interface BillsListProps {
  screenName?: string;
  dueBills?: readonly ShownBill[];
  upcomingBills?: readonly ShownBill[];
  isListEmpty?: boolean;
  /** Renders the part of the screen above the bills. */
  renderHeader: () => ReactNode;
}

/**
 * The unpaid bills. Bills that are overdue or due within six days come first, and the others follow under a heading.
 */
export const BillsList = ({
  screenName = '',
  dueBills = [],
  upcomingBills = [],
  isListEmpty = true,
  renderHeader,
}: BillsListProps) => {
  const styles = useStyles();
  if (isListEmpty) {
    return (
      <ZTEmptyList
        picture={<ZTIcons icon={illustrationNames.SUCCESS} />}
        title={texts.NO_OUTSTANDING_BILLS}
        message={texts.USE_YOUR_BRIVO_CREDIT_TODAY}
      />
    );
  }
  return (
    <ZTFlatList
      data={upcomingBills}
      keyExtractor={({ inAppId }) => String(inAppId)}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <>
          {renderHeader()}
          {dueBills.length > 0 && (
            <View style={styles.due}>
              {dueBills.map((bill) => (
                <BillCard key={bill.inAppId} data={bill} screenName={screenName} />
              ))}
            </View>
          )}
          {upcomingBills.length > 0 && (
            <Text style={styles.title} accessibilityRole="header">
              {texts.UPCOMING_PAYMENTS}
            </Text>
          )}
        </>
      }
      renderItem={({ item }) => <BillCard showCardShadow data={item} screenName={screenName} />}
    />
  );
};

const useStyles = createStyles((theme) => ({
  list: { backgroundColor: theme.background },
  content: { paddingBottom: 16 },
  due: { marginTop: -24 },
  title: { ...Typography.boldText, ...TextSize.lead, paddingVertical: 12, paddingHorizontal: 14, color: theme.textMid },
}));
