import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createStyles } from './createStyles';
import type { Palette } from './palette';
import { defaultLight } from './palettes/defaultLight';
import { ThemeContext } from './themeContext';

const build = jest.fn((theme: Palette) => ({ word: { color: theme.textHigh } }));
const useStyles = createStyles(build);
const Word = () => <Text style={useStyles().word}>word</Text>;

test('styles are built once for each theme', () => {
  render(
    <>
      <Word />
      <Word />
      <ThemeContext.Provider value={{ theme: defaultLight }}>
        <Word />
      </ThemeContext.Provider>
    </>,
  );
  expect(screen.getAllByText('word').map((word) => word.props.style.color)).toEqual(['#FFFFFF', '#FFFFFF', '#17131B']);
  expect(build).toHaveBeenCalledTimes(2);
});
