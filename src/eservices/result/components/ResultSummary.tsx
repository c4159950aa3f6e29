import { useState } from 'react';
import { View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import type { SummaryRow } from '@/contract/records/eServicePayment';
import { endingTexts as texts } from '@/eservices/endingTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows what was paid. Some rows show only after a press on "More details". */
export const ResultSummary = ({ rows }: { rows: readonly SummaryRow[] }) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const shown = rows.filter(({ isCollapsible }) => isOpen || !isCollapsible);
  if (!rows.length) return null;
  const hasMore = shown.length < rows.length;
  return (
    <View style={[styles.card, hasMore && styles.withButton]} {...getFullStoryClass()}>
      {shown.map(({ header, message, appendTokara }) => (
        <View key={`${header} ${message}`} style={styles.row}>
          <KeyValueText keyText={header} valueText={message} containerStyles={styles.line} />
          {appendTokara && <ZTIcons icon={illustrationNames.ZT_COIN} width={16} height={16} iconStyle={styles.coin} />}
        </View>
      ))}
      {hasMore && (
        <LargeButton
          isPlain
          label={texts.MORE_DETAILS}
          onPress={() => setOpen(true)}
          buttonTestID="service-result-details-btn"
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), paddingTop: 12, paddingBottom: 12, paddingHorizontal: 14 },
  /** No padding here, because the button has its own. */
  withButton: { paddingBottom: 0 },
  row: { ...Containers.rowStartCenter, gap: 4 },
  line: { flex: 1 },
  coin: { marginBottom: 0 },
}));
