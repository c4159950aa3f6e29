import { Text, View } from 'react-native';
import { type CardTarget, cardProgress } from '@/catalog/rules/contentCardProgress';
import { TextSize, Typography } from '@/ui/styles/typography';

export const ContentCardsProgressBar = (props: CardTarget) => {
  const { label, share } = cardProgress(props);
  const { progressbar_bg_color, header_text_color } = props.contentcard ?? {};
  return (
    <View style={row}>
      <View style={[track, { backgroundColor: progressbar_bg_color || `${header_text_color}33` }]}>
        <View style={[track, { flex: 0, width: `${share}%`, backgroundColor: header_text_color }]} />
      </View>
      <Text style={[text, { color: header_text_color }]}>{label}</Text>
    </View>
  );
};

const row = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;
const track = { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' } as const;
const text = { ...Typography.semiBoldText, ...TextSize.note };
