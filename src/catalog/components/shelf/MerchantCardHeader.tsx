import { memo } from 'react';
import { Text, View } from 'react-native';
import { texts } from '@/catalog/shelfTexts';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isCrumbo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { AppSign } from '@/ui/components/AppSign';
import { ZTImage } from '@/ui/components/ZTImage';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows which supplier prepares and delivers the order. */
export const MerchantCardHeader = memo(({ merchant }: { merchant?: Partial<MerchantRecord> }) => {
  const styles = useStyles();
  const isOwn = isCrumbo();
  return (
    <View style={styles.row}>
      {isOwn ? (
        <AppSign size={40} />
      ) : (
        <ZTImage source={{ uri: String(merchant?.image ?? '') }} customStyles={styles.picture} />
      )}
      <View style={styles.words}>
        <Text style={styles.note}>{texts.FULFILLED_AND_DELIVERED_BY}</Text>
        <Text style={styles.name} numberOfLines={2}>
          {isOwn ? envConfig.app : merchant?.name}
        </Text>
      </View>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 12, paddingBottom: 8 },
  picture: { width: 40, height: 40, borderWidth: 1, borderRadius: 2, borderColor: theme.borderTertiary },
  words: { flex: 1 },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  name: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
}));
