import { Text, View } from 'react-native';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { qrPhTestIds } from '@/wallet/qrPh/testIds';
import { sectionTexts } from '@/wallet/sectionTexts';

const { BASE, STORE_QR_IMAGE } = qrPhTestIds.qrCodeScreen;

/** The store's QR code, large enough for customers to scan it from the owner's phone. */
export const CodeCard = ({ link, storeName }: { link: string | null; storeName?: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.name} numberOfLines={2}>
        {storeName}
      </Text>
      <ZTImage
        source={{ uri: link }}
        showDefaultImage={false}
        resizeMode="contain"
        customStyles={styles.code}
        accessibilityLabel={`${sectionTexts.QRPH} ${storeName}`}
        testID={BASE + STORE_QR_IMAGE}
      />
      <Text style={styles.kind}>{sectionTexts.QRPH}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: theme.colorBGTextHigh,
  },
  name: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.lightBGHigh },
  code: { width: 248, height: 248 },
  kind: { ...Typography.boldText, marginTop: 4, fontSize: 13, lineHeight: 20, color: theme.darkBlue },
}));
