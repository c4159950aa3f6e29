import { useRef } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { view_popup } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import type { FormField } from '@/contract/records/form';
import { appStrings } from '@/core/appStrings';
import { chosenLabel } from '@/eservices/rules/billForm';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { useTheme } from '@/ui/theme/themeContext';
import type { OnDataEntry } from './InputField';
import { SpinnerBottomSheet } from './SpinnerBottomSheet';

interface SpinnerProps {
  data: FormField;
  position: number;
  onDataEntry: OnDataEntry;
  spinnerID?: string;
  spinnerContainerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  provider?: string;
  screenName?: string;
}

const Arrow = () => <FAIcon icon={iconNames.DOWN_ARROW} size={16} color={useTheme().lightBGMid} />;

/** A field with a list of choices. The field's value is the `value` of the chosen entry, not its label. */
export const Spinner = (props: SpinnerProps) => {
  const { data, position, onDataEntry, spinnerID = '', provider, screenName: current_screen_name = '' } = props;
  const { options = [], default_value, label = '' } = data;
  const sheetRef = useRef<BottomSheet>(null);
  const chosen = chosenLabel(data);

  const choose = (text: string) =>
    onDataEntry({ value: options.findLast((option) => option.label === text)?.value }, position);
  const open = () => {
    view_popup({ parameters: { current_screen_name, provider } });
    showBottomSheetByRef(sheetRef);
  };
  return (
    <>
      <ZTFakeTextInput
        label={label}
        value={chosen}
        placeholder={String(default_value || appStrings.CHOOSE_ONE)}
        onPress={open}
        isDisabled={data.editable === false}
        rightComponent={Arrow}
        containerStyles={props.spinnerContainerStyle}
        labelStyles={props.labelStyle}
        textStyles={props.textStyle}
        fakeTextInputId={spinnerID}
        isFSMasked
      />
      <SpinnerBottomSheet
        sheetRef={sheetRef}
        title={label}
        data={options.map((option) => option.label)}
        onPress={choose}
        selectedItem={chosen}
        bottomSheetID={spinnerID}
        // The choices in a remittance are about its customers, so its events only name the field.
        eventParameters={{ current_screen_name, provider, ...('group_key' in data && { button_name: data.key }) }}
      />
    </>
  );
};
