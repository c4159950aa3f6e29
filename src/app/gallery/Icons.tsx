import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { glyphs, solidGlyphs } from '@/ui/icons/glyphs';
import { iconFamilies } from '@/ui/icons/iconFamilies';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

export const Icons = () => {
  const theme = useTheme();
  const cell = { width: 72, alignItems: 'center', gap: 4 } as const;
  const row = { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 } as const;
  const word = { ...Typography.regularText, fontSize: 9, textAlign: 'center', color: theme.textMid } as const;
  return (
    <>
      <View style={row}>
        {Object.keys(glyphs).map((name) => (
          <View key={name} style={cell}>
            <FAIcon icon={name} size={48} color={theme.textHigh} />
            <Text style={word}>{name}</Text>
          </View>
        ))}
      </View>
      <Sample name="chosen">
        <View style={row}>
          {Object.keys(solidGlyphs).map((name) => (
            <View key={name} style={cell}>
              <FAIcon icon={name} iconType={iconFamilies.fAS} size={48} color={theme.primaryBase} />
              <Text style={word}>{name}</Text>
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="every name, at the size of use">
        <View style={[row, { gap: 12 }]}>
          {Object.entries(iconNames).map(([key, name]) => (
            <FAIcon key={key} icon={name} size={20} color={theme.primaryBase} />
          ))}
        </View>
      </Sample>
    </>
  );
};
