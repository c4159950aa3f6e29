import { type RefObject, useRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { useAppEventListener } from '@/core/events';
import { useFocusCheck } from '@/core/screenFocus';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { calculatedDimensions } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ChoiceSheetProps<Choice> {
  bottomSheetRef?: RefObject<BottomSheet | null>;
  /** The name of the event that opens the sheet. */
  opensOn: string;
  title: string;
  choices: readonly Choice[];
  /** The label of the marked choice. */
  chosen?: string | null;
  onChoose: (choice: Choice) => void;
  buttonLabel: string;
  /** Runs after the owner has confirmed the choice. Then the sheet closes. */
  onConfirm: () => void;
  popupName: string;
  screenName: string;
  ids: Readonly<Record<'title' | 'close' | 'choice' | 'button', string>>;
}

/** Offers a few choices. The owner marks one of them, and then confirms it. */
export const ChoiceSheet = <Choice extends { label?: string }>({
  bottomSheetRef,
  opensOn,
  title,
  choices,
  chosen,
  onChoose,
  buttonLabel,
  onConfirm,
  popupName,
  screenName,
  ids,
}: ChoiceSheetProps<Choice>) => {
  const styles = useStyles();
  const ownRef = useRef<BottomSheet>(null);
  const sheet = bottomSheetRef ?? ownRef;
  const popup = { popup_name: popupName, current_screen_name: screenName };
  const isFocused = useFocusCheck();
  useAppEventListener({
    eventName: opensOn,
    callBack: () => {
      // The same screen may be open a second time below this one, with its own sheet. Only the sheet in front may open.
      if (!isFocused()) return;
      view_popup({ parameters: popup });
      showBottomSheetByRef(sheet);
    },
  });
  const close = () => {
    click_popup_button({ parameters: { ...popup, popup_button_type: iconNames.XMARK } });
    closeBottomSheetByRef(sheet);
  };
  return (
    <ZTBottomSheet isBare ref={sheet} maxHeight={height}>
      <SheetHeading title={title} onClose={close} titleID={ids.title} closeID={ids.close} />
      <ScrollView style={styles.list} accessibilityRole="radiogroup">
        {choices.map((choice, index) => {
          const isChosen = choice.label === chosen;
          return (
            <TouchableOpacity
              key={`${choice.label}-${index}`}
              style={[styles.row, isChosen && styles.chosen]}
              onPress={() => onChoose(choice)}
              accessibilityRole="radio"
              aria-checked={isChosen}
              {...getID(`${ids.choice}-${index}`)}
            >
              <Text style={styles.label}>{choice.label}</Text>
              {isChosen && <FAIcon icon={iconNames.CHECK} size={18} color={styles.mark.color} />}
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={buttonLabel}
          isDisabled={chosen === undefined}
          onPress={() => {
            closeBottomSheetByRef(sheet);
            onConfirm();
          }}
          buttonTestID={ids.button}
        />
      </ScreenFoot>
    </ZTBottomSheet>
  );
};

/** A bit less than half of the window's height. In a small window, it is 380 points, so that some choices fit. */
const height = Math.max(calculatedDimensions('window', 'height', 0.45), 380);

const useStyles = createStyles((theme) => ({
  list: { flex: 1 },
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 48, paddingHorizontal: 14 },
  chosen: { backgroundColor: theme.highlight },
  label: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  mark: { color: theme.primaryBase },
}));
