import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getVoucherFMCGMeta } from '@/goods/rules/deals/checkoutVouchers';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { offerEvents } from './offerEvents';

interface TOCQuestionnaireBottomSheetProps {
  activeTOCCheckoutVoucher?: VoucherRecord | null;
  onSelectOption: (text: string) => void;
  screenName?: string;
}

/** Asks the owner why they want to check out later. */
export const TOCQuestionnaireBottomSheet = ({
  activeTOCCheckoutVoucher: voucher,
  onSelectOption,
  screenName,
}: TOCQuestionnaireBottomSheetProps) => {
  const styles = useStyles();
  const [chosen, setChosen] = useState<string>();
  const { question, answers = [] } = getVoucherFMCGMeta(voucher)?.promo_modal ?? {};
  const { tellAnswer } = offerEvents(voucher, screenName, popUpNames.CHECKOUT_POPUP_CHOICES);
  return (
    <View style={styles.sheet}>
      <Text style={styles.question} accessibilityRole="header">
        {question}
      </Text>
      <ScrollView contentContainerStyle={styles.answers}>
        {answers.map(({ text = '' }, index) => (
          <TouchableOpacity
            key={text}
            style={[styles.answer, text === chosen && styles.chosen]}
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={() => {
              setChosen(text);
              onSelectOption(text);
              tellAnswer(index + 1);
            }}
            {...getID(text)}
          >
            <Text style={styles.label}>{text}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { flex: 1, paddingTop: 12, paddingHorizontal: 20 },
  question: { ...Typography.boldText, ...TextSize.title, textAlign: 'center', color: theme.textHigh },
  answers: { gap: 8, paddingVertical: 16 },
  answer: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    padding: 12,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
  chosen: { borderColor: theme.tocCheckoutPromoPrimary },
  label: { ...Typography.semiBoldText, ...TextSize.lead, textAlign: 'center', color: theme.textHigh },
}));
