import { type RefObject, useEffect, useRef, useState } from 'react';
import { ScrollView, Text, type TextInput, View } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { popUpNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { formatMobileNumber3Parts } from '@/core/values/mobileNumbers';
import { nudgeTexts as texts } from '@/rewards/nudgeTexts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface AddSukiBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  onClosed?: () => void;
  /** Ten digits. */
  mobileNumber: string;
  onPressAddSuki?: (name: string) => void;
  eServiceType: string;
  current_screen_name: string;
  maxHeight?: number;
  isSaving?: boolean;
  /** The reason why the customer wasn't saved. */
  error?: string;
}

const popup_name = popUpNames.SaveSukiBottomSheet;

/** Asks for the name of a customer who isn't in the customers' book yet. */
export const AddSukiBottomSheet = ({
  sheetRef,
  onClosed,
  mobileNumber,
  onPressAddSuki,
  eServiceType,
  current_screen_name,
  maxHeight = 450,
  isSaving = false,
  error,
}: AddSukiBottomSheetProps) => {
  const styles = useStyles();
  const [name, setName] = useState('');
  const [isLaidOut, setLaidOut] = useState(false);
  const field = useRef<TextInput>(null);

  useEffect(() => {
    if (!isLaidOut) return;
    view_popup({ parameters: { popup_name, use_case: eServiceType } });
    callTTIEvent({
      current_screen_name,
      componentName: ttiComponentNames.SHOW_SAVE_SUKI_BTM_SHEET,
      startTimeToInteractionKey: storageKeys.TTI_SHOW_ADD_SUKI_BTM_SHEET,
      shouldRemoveTTIKey: true,
    });
  }, [isLaidOut, current_screen_name, eServiceType]);

  const onLayout = () => {
    setLaidOut(true);
    field.current?.focus();
  };
  const leave = () => {
    closeBottomSheetByRef(sheetRef);
    click_popup_button({ parameters: { popup_name, current_screen_name } });
  };
  return (
    <ZTBottomSheet
      isBare
      ref={sheetRef}
      maxHeight={maxHeight}
      onVisibilityUpdateCallback={onClosed}
      onBackgroundClose={null}
      onRequestClose={leave}
    >
      <ScrollView contentContainerStyle={styles.sheet} keyboardShouldPersistTaps="handled" onLayout={onLayout}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.SAVE_SUKI_DETAILS_FASTER_ACCESS}
        </Text>
        <View style={styles.row}>
          <Text style={styles.text}>{appStrings.MOBILE_NUMBER}</Text>
          <Text style={styles.number} {...getFullStoryClass()}>
            {formatMobileNumber3Parts(mobileNumber)}
          </Text>
        </View>
        <ZTTextInput
          ref={field}
          label={texts.SUKI_NAME}
          value={name}
          onChangeText={setName}
          error={error}
          maxLength={60}
          isFSMasked
          textInputID="save-suki-name"
        />
        <Text style={styles.text}>{texts.ASK_PERMISSION}</Text>
        <LargeButton
          label={appStrings.SAVE}
          onPress={() => onPressAddSuki?.(name)}
          isDisabled={isEmpty(name.trim())}
          isLoading={isSaving}
          buttonTestID="save-suki-btn"
        />
        <LargeButton isPlain label={texts.NEXT_TIME_NA_LANG} onPress={leave} buttonTestID="save-suki-later-btn" />
      </ScrollView>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { gap: 12, paddingVertical: 16, paddingHorizontal: 14 },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  number: { ...Typography.semiBoldText, ...TextSize.text, color: theme.textHigh },
}));
