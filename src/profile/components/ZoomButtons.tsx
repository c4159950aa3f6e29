import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { locationTexts } from '@/profile/rules/locationTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

const steps = [
  { by: 1, icon: iconNames.PLUS, label: locationTexts.ZOOM_IN },
  { by: -1, icon: iconNames.MINUS, label: locationTexts.ZOOM_OUT },
];

/** Buttons that zoom a map. The owner zooms out to find a distant place, for example in another province. */
export const ZoomButtons = ({ onPress }: { onPress: (steps: number) => void }) => {
  const styles = useStyles();
  return (
    <View style={styles.buttons}>
      {steps.map(({ by, icon, label }) => (
        <TouchableOpacity
          key={label}
          style={styles.button}
          onPress={() => onPress(by)}
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel={label}
        >
          <FAIcon icon={icon} size={20} color={styles.icon.color} />
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  buttons: { position: 'absolute', top: 14, right: 14, gap: 8 },
  button: {
    ...Containers.columnCenterCenter,
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: theme.borderSecondary,
    backgroundColor: theme.colorBGTextHigh,
  },
  icon: { color: theme.primaryBase },
}));
