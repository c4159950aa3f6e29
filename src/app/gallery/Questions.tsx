import { useRef, useState } from 'react';
import { Text, type TextInput } from 'react-native';
import { CustomInput } from '@/auth/signUp/components/CustomInput';
import { signUpFormOptions } from '@/auth/signUp/rules/signUpFormOptions';
import { iconNames } from '@/contract/names/iconNames';
import { TextInputAutoCompleteList } from '@/ui/fields/TextInputAutoCompleteList';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { AdhocHeader } from '@/ui/header/AdhocHeader';
import { HeaderCustomButton } from '@/ui/header/HeaderCustomButton';
import { Sample } from './Sample';

const options = ['Wala pang 20', '20 hanggang 50', 'Higit sa 50'].map((label) => ({ label, value: label }));
const question = { question: 'Ilang customer ang bumibili sa iyo sa isang araw?', options };
const customers = ['Nena Cruz', 'Mang Isko', 'Nenita Ramos'].map((key) => ({ key }));

export const Questions = () => {
  const refs = useRef<(TextInput | null)[]>([]);
  const [focusId, setFocusId] = useState('');
  const [typed, setTyped] = useState('nen');
  const [isExplained, setExplained] = useState(false);
  const shared = { refs, focusId, mapIdToValues: () => {}, onFocus: (id: string) => () => setFocusId(id) };
  return (
    <>
      <Sample name="CustomInput">
        <CustomInput {...shared} item={{ ...question, id: '1', input_type: 'text' }} />
        <CustomInput {...shared} item={{ ...question, id: '2', input_type: 'number' }} />
        <CustomInput {...shared} item={{ ...question, id: '3', input_type: 'radio' }} />
        <CustomInput {...shared} item={{ ...question, id: '4', input_type: 'list' }} />
        <CustomInput
          {...shared}
          item={{
            ...signUpFormOptions.otherStoreFormatQuestionsList,
            options: [
              ...(signUpFormOptions.otherStoreFormatQuestionsList.options ?? []).slice(0, 4),
              { label: 'Iba pa', value: signUpFormOptions.OTHERS },
            ],
          }}
        />
      </Sample>
      <Sample name="TextInputAutoCompleteList">
        <ZTTextInput label="Customer" value={typed} onChangeText={setTyped} />
        <TextInputAutoCompleteList
          autoSuggestHeader="Mga suki"
          autoSuggestData={customers}
          searchQueryString={typed}
          onPressAutoSuggest={({ key }) => setTyped(key)}
        />
      </Sample>
      <Sample name="AdhocHeader">
        <AdhocHeader textToDisplay="Terms and conditions" showBackButton ifGoBack stepNumber={2} />
      </Sample>
      <Sample name="WalkthroughTooltip">
        <HeaderCustomButton
          iconName={iconNames.CIRCLE_QUESTION}
          text="Help"
          testID="explained"
          onPress={() => setExplained(true)}
          showToolTip={isExplained}
          onToolTipClose={() => setExplained(false)}
          tooltipContent={<Text>Dito ka makakahanap ng tulong.</Text>}
        />
      </Sample>
    </>
  );
};
