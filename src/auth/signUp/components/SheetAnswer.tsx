import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { SheetHeading } from '@/ui/overlays/SheetHeading';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import type { AnswerProps } from './answer';

const Chevron = ({ isFocused }: { isFocused: boolean }) => (
  <FAIcon icon={isFocused ? iconNames.CHEVRON_UP : iconNames.CHEVRON_DOWN} size={20} color={useTheme().lightBGLow} />
);

/** A question with many answers. The owner chooses one of them in a bottom sheet. */
export const SheetAnswer = ({ item, known = '', onAnswer, onFocus, isFocused }: AnswerProps) => {
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const [chosen, setChosen] = useState(String(known));
  const options = item.options ?? [];
  return (
    <>
      <ZTFakeTextInput
        value={options.find(({ value }) => value === chosen)?.label}
        placeholder={appStrings.CHOOSE_ONE}
        isFocused={isFocused}
        rightComponent={Chevron}
        onPress={() => {
          onFocus();
          showBottomSheetByRef(sheet);
        }}
        containerStyles={{ paddingTop: 4 }}
        fakeTextInputId={`answer-${item.id ?? ''}`}
      />
      <ZTBottomSheet ref={sheet}>
        <SheetHeading title={String(item.question ?? '')} />
        <View style={styles.divider} />
        <ScrollView>
          {options.map(({ label, value }) => (
            <ZTButton
              key={value}
              label={label}
              buttonStyles={styles.option}
              textStyles={styles.label}
              buttonTestID={`answer-${value}`}
              rightIconComponent={
                value === chosen && <FAIcon icon={iconNames.CHECK} size={24} color={styles.check.color} />
              }
              onPress={() => {
                setChosen(value);
                onAnswer(value);
                closeBottomSheetByRef(sheet);
              }}
            />
          ))}
        </ScrollView>
      </ZTBottomSheet>
    </>
  );
};

const useStyles = createStyles((theme) => ({
  divider: { height: 1, backgroundColor: theme.borderTertiary },
  option: { ...Containers.rowBetweenCenter, minHeight: 56, paddingHorizontal: 14 },
  label: { ...Typography.regularText, flexShrink: 1, fontSize: 18, lineHeight: 26, color: theme.textHigh },
  check: { color: theme.primaryBase },
}));
