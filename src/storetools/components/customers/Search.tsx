import { useState } from 'react';
import { iconNames } from '@/contract/names/iconNames';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { FAIcon } from '@/ui/icons/FAIcon';
import { useTheme } from '@/ui/theme/themeContext';

interface SearchProps {
  onTextChange: (text: string) => void;
  placeholder: string;
  testId?: string;
}

/** The search field above a list of customers. The field stores the typed text itself. */
export const Search = ({ onTextChange, placeholder, testId = '' }: SearchProps) => {
  const { lightBGLow } = useTheme();
  const [text, setText] = useState('');
  const change = (typed: string) => {
    setText(typed);
    onTextChange(typed);
  };
  return (
    <ZTTextInput
      value={text}
      onChangeText={change}
      placeholder={placeholder}
      autoCorrect={false}
      returnKeyType="search"
      hasClearButton
      onClearText={() => change('')}
      leftComponent={() => <FAIcon icon={iconNames.SEARCH} size={20} color={lightBGLow} />}
      containerStyles={unpadded}
      textInputID={testId}
    />
  );
};

const unpadded = { paddingTop: 0, paddingBottom: 0 };
