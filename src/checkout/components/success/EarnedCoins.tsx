import { Text, View } from 'react-native';
import { successTexts as texts } from '@/checkout/successTexts';
import { getFormattedPesos } from '@/core/values/money';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const EarnedCoins = ({ coins }: { coins: number }) => {
  const styles = useStyles();
  if (!(coins > 0)) return null;
  return (
    <View style={styles.panel}>
      <ZTIcons icon={illustrationNames.ZT_COIN} width={32} height={32} iconStyle={styles.coin} />
      <View style={styles.words}>
        <Text style={styles.title}>{texts.YOU_EARN(getFormattedPesos(coins))}</Text>
        <Text style={styles.text}>{texts.AFTER_DELIVERY}</Text>
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  panel: { ...Containers.rowStartCenter, gap: 12, padding: 14, borderRadius: 12, backgroundColor: theme.warningBG },
  coin: { marginBottom: 0 },
  words: { flex: 1 },
  title: { ...Typography.titleText, ...TextSize.row, color: theme.warningText },
  text: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
}));
