import { useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTKeyboard } from '@/ui/keypad/ZTKeyboard';
import { type KeypadReport, ZTKeypad } from '@/ui/keypad/ZTKeypad';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

export const Sheets = () => {
  const appTheme = useTheme();
  const sheet = useRef<BottomSheet>(null);
  const fixedSheet = useRef<BottomSheet>(null);
  const keyboard = useRef<BottomSheet>(null);
  const [text, setText] = useState('');
  const type = ({ character, isDelete, closeKeyboard }: KeypadReport) => {
    if (closeKeyboard) keyboard.current?.close();
    else setText((typed) => (isDelete ? typed.slice(0, -1) : typed + (character ?? '')));
  };
  const word = { ...Typography.boldText, ...TextSize.title, color: appTheme.textHigh };
  return (
    <>
      <Sample name="ZTBottomSheet">
        <LargeButton label="Draggable sheet" onPress={() => showBottomSheetByRef(sheet)} />
        <LargeButton label="Sheet with a close button" onPress={() => showBottomSheetByRef(fixedSheet)} />
        <LargeButton label="Amount keyboard" onPress={() => showBottomSheetByRef(keyboard)} />
      </Sample>
      <Sample name="ZTKeypad on the screen">
        <Text style={word}>{text || 'Type'}</Text>
        <ZTKeypad keypadOnScreen isBottomsheet onKeyPress={type} testID="pin-" />
      </Sample>
      <ZTBottomSheet ref={sheet} testID="sample-sheet">
        <View style={customStyles.bottomSheet.container}>
          <Text style={word}>Paano ka magbabayad?</Text>
          <Text style={customStyles.bottomSheet.message(appTheme)}>Storeline Direct</Text>
        </View>
        <ScrollView testID="sheet-list">
          {Array.from({ length: 20 }, (_, row) => (
            <Text key={row} style={[word, { paddingHorizontal: 14 }]}>{`Option ${row + 1}`}</Text>
          ))}
        </ScrollView>
      </ZTBottomSheet>
      <ZTBottomSheet ref={fixedSheet} isDraggable={false} hasDraggableIcon={false} closeButtonID="close-sheet">
        <Text style={[word, { marginTop: 20, textAlign: 'center' }]}>Paano ka magbabayad?</Text>
      </ZTBottomSheet>
      <ZTKeyboard
        sheetRef={keyboard}
        spoken={text}
        onKeyPress={type}
        onAmountBarPress={(amount) => setText(String(amount))}
        hasDecimals
      />
    </>
  );
};
