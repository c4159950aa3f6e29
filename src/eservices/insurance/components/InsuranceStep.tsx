import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { iconFamilies } from '@/ui/icons/iconFamilies';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface InsuranceStepProps {
  number: number;
  text: string;
  isDone: boolean;
}

/** One step towards the insurance. A finished step has a star. */
export const InsuranceStep = ({ number, text, isDone }: InsuranceStepProps) => {
  const styles = useStyles();
  return (
    <View style={styles.card} accessible aria-label={isDone ? `${text}, ${texts.STEP_DONE}` : text}>
      <View style={[styles.disc, isDone && styles.done]}>
        {isDone ? (
          <FAIcon icon={iconNames.STAR} iconType={iconFamilies.fAS} size={18} color={styles.star.color} />
        ) : (
          <Text style={styles.number}>{number}</Text>
        )}
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardRow(theme), minHeight: 64 },
  disc: { ...Containers.columnCenterCenter, width: 32, height: 32, borderRadius: 16, backgroundColor: theme.highlight },
  done: { backgroundColor: theme.warningBase },
  star: { color: theme.lightBGHigh },
  number: { ...Typography.boldText, ...TextSize.row, color: theme.textMid },
  text: { ...Typography.titleText, flex: 1, lineHeight: 20, color: theme.textHigh },
}));
