import { Text } from 'react-native';
import { writeTimeLeft } from '@/catalog/rules/contentCardProgress';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { TextSize, Typography } from '@/ui/styles/typography';

/** The time until the offer of a card ends. */
export const ContentCardsTimer = ({ contentcard = {} }: { contentcard?: Partial<ContentCardRecord> }) => {
  const text = writeTimeLeft(useCountdown(contentcard.end_time));
  const { card_bg_color: color, header_text_color: backgroundColor } = contentcard;
  return text ? <Text style={[chip, { color, backgroundColor }]}>{text}</Text> : null;
};

export const chip = {
  ...Typography.semiBoldText,
  ...TextSize.note,
  alignSelf: 'flex-start',
  paddingHorizontal: 8,
  paddingVertical: 2,
  borderRadius: 8,
  overflow: 'hidden',
  textAlign: 'center',
} as const;
