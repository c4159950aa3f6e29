import { Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { texts } from '@/home/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

export const OffersForYou = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  return (
    <TouchableOpacity style={styles.button} onPress={onPress} accessibilityRole="button">
      <Text style={styles.label}>{texts.OFFERS_FOR_YOU}</Text>
      <FAIcon icon={iconNames.ARROW_DOWN} size={16} color={styles.label.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  button: {
    ...Containers.rowCenterCenter,
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: theme.primaryBase,
  },
  label: { ...Typography.semiBoldText, fontSize: 13, color: theme.colorBGTextHigh },
}));
