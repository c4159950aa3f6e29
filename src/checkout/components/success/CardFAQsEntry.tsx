import { useRef } from 'react';
import { Text } from 'react-native';
import { click_button, view_popup } from '@/analytics/events/popups';
import { CreditCardInfoContainer } from '@/checkout/components/card/CreditCardInfoContainer';
import { successTexts as texts } from '@/checkout/successTexts';
import { BottomSheets } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const current_screen_name = screenNames.OrderCompleteActivity;

/** A button that opens the questions about paying by card. */
export const CardFAQsEntry = () => {
  const sheet = useRef<BottomSheet>(null);
  const open = () => {
    click_button({ parameters: { current_screen_name, button_name: ButtonNames.CREDIT_CARD_FAQs } });
    view_popup({ parameters: { current_screen_name, pop_up_name: BottomSheets.CreditCardFAQs } });
    showBottomSheetByRef(sheet, 1000);
  };
  return (
    <>
      <TouchableOpacity style={styles.entry} onPress={open} accessibilityRole="button">
        <Text style={useStyles().words}>{texts.ABOUT_CARDS}</Text>
      </TouchableOpacity>
      <CreditCardInfoContainer isBottomSheet sheetRef={sheet} />
    </>
  );
};

const styles = { entry: { minHeight: 44, justifyContent: 'center' } } as const;
const useStyles = createStyles((theme) => ({
  words: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
}));
