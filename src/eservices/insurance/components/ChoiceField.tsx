import { type Ref, useImperativeHandle, useRef } from 'react';
import { iconNames } from '@/contract/names/iconNames';
import { SpinnerBottomSheet } from '@/eservices/components/form/SpinnerBottomSheet';
import type { RegistrationField } from '@/eservices/insurance/rules/insuranceConstants';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { useTheme } from '@/ui/theme/themeContext';

interface ChoiceFieldProps {
  /** `focus` opens the choices, so a form can treat this field like a text field. */
  ref: Ref<{ focus: () => void }>;
  field: RegistrationField;
  value?: string;
  onChange: (value: string) => void;
  testID: string;
}

const Arrow = () => <FAIcon icon={iconNames.CHEVRON_DOWN} size={16} color={useTheme().lightBGMid} />;

/** A field whose answer is picked in a sheet. */
export const ChoiceField = ({ ref, field, value, onChange, testID }: ChoiceFieldProps) => {
  const { label, sheetTitle = label, items = [] } = field;
  const sheet = useRef<BottomSheet>(null);
  const open = () => sheet.current?.show();
  useImperativeHandle(ref, () => ({ focus: open }), []);
  const chosen = items.find((item) => item.value === value)?.label;
  return (
    <>
      <ZTFakeTextInput
        label={label}
        // Show the stored answer even if it is no longer offered.
        value={chosen ?? value}
        placeholder={sheetTitle}
        isRequired
        onPress={open}
        rightComponent={Arrow}
        fakeTextInputId={testID}
        isFSMasked
      />
      <SpinnerBottomSheet
        sheetRef={sheet}
        title={sheetTitle}
        data={items.map((item) => item.label)}
        selectedItem={chosen}
        onPress={(text) => onChange(items.find((item) => item.label === text)?.value ?? '')}
        bottomSheetID={testID}
        eventParameters={{ button_name: field.key }}
      />
    </>
  );
};
