import { Text, View } from 'react-native';
import { scannerTexts as texts } from '@/scanner/texts';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const wallets = ['GCash', 'Maya', 'ShopeePay'];

/** Tells the owner to scan any QR Ph code of a supplier. It shows the names of some wallets as examples. */
export const QRPHCustomFooter = () => {
  const styles = useStyles();
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.words}>{texts.SCAN_ANY}</Text>
        <View style={styles.chip}>
          <Text style={styles.sign}>QR Ph</Text>
        </View>
        <Text style={styles.words}>{texts.CODE_OF_SUPPLIER}</Text>
      </View>
      <View style={styles.plate}>
        {wallets.map((name) => (
          <Text key={name} style={styles.name}>
            {name}
          </Text>
        ))}
        <Text style={[styles.name, styles.more]}>{texts.AND_MORE}</Text>
      </View>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowCenterCenter, flexWrap: 'wrap', columnGap: 6 },
  words: { ...Typography.mediumText, ...TextSize.text, color: theme.textMid },
  chip: { paddingHorizontal: 6, borderRadius: 4, backgroundColor: theme.colorBGTextHigh },
  sign: { ...Typography.boldText, fontSize: 11, lineHeight: 18, color: theme.darkBlue },
  plate: {
    ...Containers.rowCenterCenter,
    alignSelf: 'center',
    gap: 10,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: theme.colorBGTextHigh,
  },
  name: { ...Typography.boldText, ...TextSize.note, color: theme.lightBGHigh },
  more: { ...Typography.semiBoldText, ...TextSize.note, color: theme.lightBGMid },
}));
