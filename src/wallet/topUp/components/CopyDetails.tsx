import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CopyDetailsProps {
  details: readonly { label: string; value: string }[];
  onCopy: (detail: { label: string; value: string }) => void;
  testID: string;
}

/** Details that the owner must enter in another app or at a bank. Each one has a copy button. */
export const CopyDetails = ({ details, onCopy, testID }: CopyDetailsProps) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {details.map((detail, index) => (
        <View key={detail.label} style={[styles.row, index > 0 && styles.divided]}>
          <View style={styles.words}>
            <Text style={styles.label}>{detail.label}</Text>
            <Text style={styles.value} selectable>
              {detail.value}
            </Text>
          </View>
          <ZTButton
            label={appStrings.COPY}
            onPress={() => onCopy(detail)}
            iconComponent={<FAIcon icon={iconNames.COPY} size={18} color={styles.value.color} />}
            buttonStyles={styles.button}
            textStyles={styles.buttonLabel}
            buttonTestID={`${testID}-copy-${detail.label}`}
          />
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  divided: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  words: { flex: 1 },
  label: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
  value: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  buttonLabel: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
}));
