import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { iconNames } from '@/contract/names/iconNames';
import { SummaryLine } from '@/ui/components/SummaryLine';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import type { StatusCard } from '@/wallet/rules/topUpStatus';
import type { SummaryRow } from '@/wallet/rules/topUpSummary';
import { walletTestIds } from '@/wallet/testIds';

interface TopUpStatusProps {
  screenName: string;
  /** The kind of result, for events. */
  category?: string;
  card: StatusCard;
  /** The new balance, if it is known. */
  balance?: string;
  headerTitle?: string;
  summaryData?: readonly SummaryRow[];
  onPressBack: () => void;
  /** Shows a close icon in the header instead of the back arrow. */
  hasCloseIcon?: boolean;
  foot: ReactNode;
  testIdPrefix: string;
}

const pictures: Partial<Record<StatusCard['icon'], string>> = {
  SUCCESS: illustrationNames.SUCCESS,
  PENDING: illustrationNames.PENDING,
  ERROR: illustrationNames.FAILED,
};

const { STATUS_SCREEN } = walletTestIds;
const suffixes: Readonly<Partial<Record<string, string>>> = STATUS_SCREEN;

/** The result of a top-up, online or with a rider, and its summary. */
export const TopUpStatus = ({
  screenName,
  category,
  card,
  balance,
  headerTitle,
  summaryData = [],
  onPressBack,
  hasCloseIcon = false,
  foot,
  testIdPrefix,
}: TopUpStatusProps) => {
  const styles = useStyles();
  // Some services send no date or no reference.
  const rows = summaryData.filter(({ description }) => description);
  return (
    <ResultFrame
      screenName={screenName}
      category={category}
      onPressBack={onPressBack}
      backIcon={hasCloseIcon ? { iconName: iconNames.CLOSE } : undefined}
      image={pictures[card.icon] ?? ''}
      title={card.header}
      description={card.description}
      emphasis={balance}
      foot={foot}
      testID={testIdPrefix + STATUS_SCREEN.HEADER}
    >
      {rows.length ? (
        <View>
          {headerTitle ? <Text style={styles.title}>{headerTitle}</Text> : null}
          <View style={styles.card}>
            {rows.map(({ key, title, description, largeText }, index) => (
              <SummaryLine
                key={key}
                title={title}
                description={description}
                largeText={largeText}
                noLine={index === rows.length - 1}
                testId={testIdPrefix + (suffixes[key] ?? '')}
              />
            ))}
          </View>
        </View>
      ) : null}
    </ResultFrame>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 8, color: theme.textHigh },
  card: { ...cardEdge(theme), paddingHorizontal: 12 },
}));
