import { Text, View } from 'react-native';
import type { GuideStep } from '@/storetools/rules/cashManager/firstRun';
import { IconDisc } from '@/ui/components/IconDisc';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

export const CashManagerGuideItem = ({ cmGuideItem }: { cmGuideItem: GuideStep }) => {
  const styles = useStyles();
  return (
    <View style={styles.row} {...getID(cmGuideItem.testID)}>
      <IconDisc icon={cmGuideItem.iconName} size={48} />
      <View style={styles.words}>
        <Text style={styles.title}>{cmGuideItem.title}</Text>
        <Text style={styles.info}>{cmGuideItem.info}</Text>
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 14 },
  words: { flex: 1, gap: 2 },
  title: { ...Typography.titleText, lineHeight: 20, color: theme.textHigh },
  info: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
