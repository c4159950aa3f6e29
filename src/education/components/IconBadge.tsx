import { View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';

/** An icon on its light disc. */
export const IconBadge = ({ icon, size }: { icon: string; size: number }) => {
  const { iconLightBG, primaryBase } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: iconLightBG,
      }}
    >
      <FAIcon icon={icon} size={size / 2} color={primaryBase} />
    </View>
  );
};
