import { useState } from 'react';
import { Text } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { ZTQuantitySelector } from '@/ui/fields/ZTQuantitySelector';
import { ZTTextArea } from '@/ui/fields/ZTTextArea';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';
import { Sample } from './Sample';

const Prefix = () => <Text style={{ ...Typography.boldText, fontSize: 15, color: useTheme().lightBGHigh }}>+63</Text>;

export const Fields = () => {
  const theme = useTheme();
  const [number, setNumber] = useState('9175550142');
  const [name, setName] = useState('');
  const [issue, setIssue] = useState('');
  const [quantity, setQuantity] = useState(12);
  return (
    <>
      <Sample name="ZTTextInput">
        <ZTTextInput
          label="Mobile number"
          value={number}
          onChangeText={setNumber}
          pattern="999 999 9999"
          keyboardType="numeric"
          hasClearButton
          onClearText={() => setNumber('')}
          leftComponent={() => <Prefix />}
          textInputID="number"
        />
        <ZTTextInput
          label="Pangalan ng negosyo o tindahan"
          rightLabel="Optional"
          placeholder="Halimbawa: Tindahan ni Aling Nena"
          bottomLabel="Ito ang makikita ng mga suki mo sa resibo"
          value={name}
          onChangeText={setName}
        />
        <ZTTextInput label="Password" value="secret12" secureTextEntry isFocused />
        <ZTTextInput
          label="Promo code"
          value="SAVE50"
          error="Tapos na ang promo na ito noong Hunyo 12. Subukan ang ibang code o magpatuloy nang wala nito."
        />
        <ZTTextInput label="Store code" value="1042-7" editable={false} />
        <ZTTextInput
          placeholder="Search a promo or amount"
          value=""
          leftComponent={() => <FAIcon icon={iconNames.MAGNIFYING_GLASS} size={20} color={theme.lightBGLow} />}
        />
      </Sample>
      <Sample name="ZTTextArea">
        <ZTTextArea label="Ano ang nangyari?" placeholder="Sabihin sa amin" value={issue} onChangeText={setIssue} />
      </Sample>
      <Sample name="ZTFakeTextInput">
        <ZTFakeTextInput
          label="Barangay"
          placeholder="Pumili"
          rightComponent={() => <FAIcon icon={iconNames.CHEVRON_DOWN} size={20} color={theme.lightBGLow} />}
        />
        <ZTFakeTextInput label="Province" value="Zamboanga Sibugay" isDisabled />
      </Sample>
      <Sample name="ZTCheckbox">
        <ZTCheckbox data={{ label: 'Save this customer', value: true }} onChecked={() => {}} />
        <ZTCheckbox
          data={{ label: 'Padalhan ako ng text kapag may bagong promo ang mga supplier na pinipilihan ko' }}
          onChecked={() => {}}
        />
        <ZTCheckbox data={{ label: 'Not available' }} disabled onChecked={() => {}} />
      </Sample>
      <Sample name="ZTQuantitySelector">
        <ZTQuantitySelector
          quantity={quantity}
          allowKeyboardInput
          maxLimit={99}
          onTextChange={setQuantity}
          onDecrement={() => setQuantity(quantity - 1)}
          onIncrement={() => setQuantity(quantity + 1)}
          disabledDecrement={quantity === 0}
        />
        <ZTQuantitySelector quantity={99} disabledIncrement />
      </Sample>
    </>
  );
};
