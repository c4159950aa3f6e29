import { useEffect, useRef, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { isStringAlphaNumeric } from '@/core/values/textHelpers';
import { EnterSupplierCode } from '@/scanner/components/suppliers/EnterSupplierCode';
import type { CodeEntry } from '@/scanner/rules/scanQRConstants';
import { codeEntryTestIds as ids } from '@/scanner/testIds';
import { scannerTexts as texts } from '@/scanner/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTKeyboard } from '@/ui/keypad/ZTKeyboard';
import type { KeypadReport } from '@/ui/keypad/ZTKeypad';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { useSheetState } from '@/ui/overlays/sheetState';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface EnterCodeBottomSheetProps {
  /** The kind of code that the owner types. If it is missing, the sheet is closed. */
  entry?: CodeEntry;
  /** The code was refused. */
  isError: boolean;
  /** The code is being checked. */
  isLoading: boolean;
  handlePrimaryButton: (code: string, id: string) => void;
  /** Runs when the owner presses the phone's back button, or outside the sheet. */
  onPressClose: () => void;
}

const keysHeight = 340;

const typed = (code: string, { character = '', isDelete }: KeypadReport) =>
  isDelete ? code.slice(0, -1) : code + character;

/** A sheet to type codes. It has number keys for a supplier's code, and uses the phone's keyboard for a promo code. */
export const EnterCodeBottomSheet = ({ entry, ...others }: EnterCodeBottomSheetProps) => {
  const sheet = useRef<BottomSheet>(null);
  // Keep the last `entry`, so that the sheet still has its content while it closes.
  const [shown, setShown] = useState(entry);
  if (entry && entry !== shown) setShown(entry);
  const isOpen = entry !== undefined;
  const [headHeight, setHeadHeight] = useState(0);
  const [areKeysOpen, setKeysOpen] = useState(false);
  const { height } = useWindowDimensions();
  const base = (headHeight + height) * (shown?.bannerImage ? 0.5 : 0.35);
  const wasOpen = useRef(false);

  useEffect(() => {
    if (isOpen) showBottomSheetByRef(sheet, 500);
    else if (wasOpen.current) {
      closeBottomSheetByRef(sheet);
      setKeysOpen(false);
    }
    wasOpen.current = isOpen;
  }, [isOpen, areKeysOpen, base]);

  return (
    <ZTBottomSheet
      isBare
      ref={sheet}
      maxHeight={Math.round(Math.max(base, 300) + (areKeysOpen ? keysHeight : 0))}
      onBackgroundClose={others.onPressClose}
      onVisibilityUpdateCallback={() => setShown(undefined)}
    >
      {shown && (
        <CodeForm
          key={shown.id}
          {...others}
          entry={shown}
          areKeysOpen={areKeysOpen}
          setKeysOpen={setKeysOpen}
          onHeadHeight={setHeadHeight}
        />
      )}
    </ZTBottomSheet>
  );
};

interface CodeFormProps extends EnterCodeBottomSheetProps {
  entry: CodeEntry;
  areKeysOpen: boolean;
  setKeysOpen: (areOpen: boolean) => void;
  onHeadHeight: (height: number) => void;
}

const CodeForm = ({
  entry,
  isError,
  isLoading,
  handlePrimaryButton,
  onPressClose,
  areKeysOpen,
  setKeysOpen,
  onHeadHeight,
}: CodeFormProps) => {
  const styles = useStyles();
  const [code, setCode] = useSheetState(`code ${entry.id}`, '');
  const keys = useRef<BottomSheet>(null);
  const { id, title, textLabel, bannerImage, emptyPlaceholder = texts.ENTER_CODE, testIdPrefix = '' } = entry;
  /** On a short screen, there is no space for a picture above the field and the button. */
  const isLow = useWindowDimensions().height < 700;
  const isInvalid = Boolean(entry.checkAlphaNumeric && code && !isStringAlphaNumeric(code));

  const openKeys = () => {
    setKeysOpen(true);
    showBottomSheetByRef(keys);
  };
  const closeKeys = () => {
    setKeysOpen(false);
    closeBottomSheetByRef(keys);
  };
  const send = () => {
    if (areKeysOpen) closeKeys();
    handlePrimaryButton(code, id);
  };
  const button = (
    <LargeButton
      label={entry.primaryButtonText ?? appStrings.CONTINUE}
      onPress={send}
      isDisabled={!code || isInvalid}
      isLoading={isLoading}
      buttonTestID={testIdPrefix + ids.SEND}
    />
  );
  return (
    <View style={styles.form}>
      <View style={styles.head} onLayout={({ nativeEvent }) => onHeadHeight(nativeEvent.layout.height)}>
        <TouchableOpacity
          onPress={onPressClose}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={appStrings.BACK}
          {...getID(testIdPrefix + ids.BACK)}
        >
          <FAIcon icon={iconNames.ARROW_LEFT} size={20} color={styles.arrow.color} />
        </TouchableOpacity>
        <Text style={styles.title} accessibilityRole="header" {...getID(testIdPrefix + ids.TITLE)}>
          {title}
        </Text>
      </View>
      {bannerImage && !isLow && (
        <View style={styles.banner}>
          <ZTIcons icon={bannerImage} height={105} width={166} />
        </View>
      )}
      {entry.isCustomKeyboard ? (
        <EnterSupplierCode
          label={textLabel}
          textToDisplay={code || emptyPlaceholder}
          isEmpty={!code}
          isError={isError}
          message={texts.PLEASE_ENTER_A_VALID_SUPPLIER_CODE}
          handleToggleSheet={openKeys}
          testID={testIdPrefix + ids.FIELD}
        />
      ) : (
        <ZTTextInput
          value={code}
          onChangeText={setCode}
          label={textLabel}
          placeholder={emptyPlaceholder}
          autoCapitalize="characters"
          autoCorrect={false}
          error={isError || isInvalid ? (entry.errorText ?? texts.PLEASE_ENTER_A_VALID_SUPPLIER_CODE) : undefined}
          errorIcon=""
          textInputID={testIdPrefix + ids.INPUT}
        />
      )}
      {!areKeysOpen && button}
      {entry.isCustomKeyboard && (
        <ZTKeyboard
          sheetRef={keys}
          spoken={code}
          maxHeight={keysHeight}
          onKeyPress={(report) => (report.closeKeyboard ? closeKeys() : setCode((before) => typed(before, report)))}
          onKeypadClose={() => setKeysOpen(false)}
          showRecommendedAmounts={false}
          renderAvoidingViewContent={() => <View style={styles.overKeys}>{button}</View>}
          testId={testIdPrefix + ids.KEY}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  form: { gap: 16, paddingTop: 20, paddingHorizontal: 14 },
  head: { ...Containers.rowStartCenter, gap: 12 },
  arrow: { color: theme.textMid },
  title: { ...Typography.semiBoldText, flex: 1, fontSize: 18, lineHeight: 28, color: theme.textHigh },
  banner: { alignItems: 'center', height: 105 },
  overKeys: { paddingTop: 8, paddingHorizontal: 14 },
}));
