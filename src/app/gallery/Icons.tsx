import { Text, View } from 'react-native';
import { FAIcon } from '@/ui/icons/FAIcon';
import { glyphs, solidGlyphs } from '@/ui/icons/glyphs';
import { iconFamilies } from '@/ui/icons/iconFamilies';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

export const Icons = () => {
  const theme = useTheme();
  const cell = { width: 84, alignItems: 'center', gap: 4 } as const;
  const word = { ...Typography.regularText, fontSize: 9, color: theme.textMid };
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 }}>
      {Object.keys(glyphs).map((name) => (
        <View key={name} style={cell}>
          <FAIcon icon={name} size={48} color={theme.textHigh} />
          <Text style={word}>{name}</Text>
        </View>
      ))}
      {Object.keys(solidGlyphs).map((name) => (
        <View key={name} style={cell}>
          <FAIcon icon={name} iconType={iconFamilies.fAS} size={48} color={theme.primaryBase} />
          <Text style={word}>{name} solid</Text>
        </View>
      ))}
    </View>
  );
};
