import type { RefObject } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_button, close_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { getFormattedPesos } from '@/core/values/money';
import { limitTexts as texts } from '@/credit/limitTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID, testIdSuffixes } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface AmountConfirmationSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  amount: string;
  /** The name of the credit line. */
  label?: string;
  handleBottomSheetClose?: () => void;
  handleNavigation?: () => void;
  testID?: string;
}

const current_screen_name = popUpNames.REVIEW_LIMIT_REQUEST;
const { TITLE, SUB_TITLE } = testIdSuffixes.ZT_MODAL;

/** Asks the owner to confirm the new limit before the app requests it. */
export const AmountConfirmationSheet = ({
  sheetRef,
  amount,
  label = '',
  handleBottomSheetClose,
  handleNavigation,
  testID = '',
}: AmountConfirmationSheetProps) => {
  const styles = useStyles();
  const { REQUEST_LIMIT_SHEET_PRIMARY_BTN: yes, REQUEST_LIMIT_SHEET_SECONDARY_BTN: change } = texts;
  return (
    <ZTBottomSheet
      ref={sheetRef}
      maxHeight={440}
      hasDraggableIcon={false}
      isDraggable={false}
      onBackgroundClose={() => {
        close_popup({ parameters: { current_screen_name } });
        handleBottomSheetClose?.();
      }}
    >
      <ScrollView contentContainerStyle={styles.sheet}>
        <View style={styles.box}>
          <Text style={styles.amount}>{getFormattedPesos(amount, false)}</Text>
          <Text style={styles.text}>{`${label} ${texts.LIMIT_REQUESTED}`}</Text>
        </View>
        <Text style={styles.title} accessibilityRole="header" {...getID(testID + TITLE)}>
          {texts.REQUEST_LIMIT_SHEET_HEADER}
        </Text>
        <Text style={styles.text} {...getID(testID + SUB_TITLE)}>
          {texts.REQUEST_LIMIT_SHEET_DESCRIPTION}
        </Text>
        <View style={styles.foot}>
          <LargeButton label={yes} onPress={handleNavigation} buttonTestID={`${testID}-${yes}`} />
          <LargeButton
            isPlain
            label={change}
            onPress={() => {
              click_button({ parameters: { button_name: ButtonNames.REVIST_LIMIT_REQUEST, current_screen_name } });
              handleBottomSheetClose?.();
            }}
            buttonTestID={`${testID}-${change}`}
          />
        </View>
      </ScrollView>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { flexGrow: 1, alignItems: 'center', gap: 8, paddingTop: 60 },
  box: {
    alignItems: 'center',
    alignSelf: 'stretch',
    marginHorizontal: 14,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  amount: { ...Typography.boldText, ...TextSize.page, color: theme.textHigh },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  text: {
    ...Typography.regularText,
    ...TextSize.text,
    paddingHorizontal: 14,
    textAlign: 'center',
    color: theme.textMid,
  },
  foot: {
    alignSelf: 'stretch',
    gap: 4,
    marginTop: 'auto',
    padding: 14,
    borderTopWidth: 1,
    borderColor: theme.borderTertiary,
  },
}));
