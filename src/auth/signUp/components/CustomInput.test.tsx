import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomInput } from './CustomInput';

const ask = (input_type: string, values: readonly string[]) => {
  const answer = jest.fn();
  const item = {
    id: '1',
    question: 'How many?',
    input_type,
    options: values.map((value) => ({ label: value, value })),
  };
  render(<CustomInput item={item} mapIdToValues={answer} onFocus={() => () => {}} />);
  return answer;
};

test.each(['list', 'dropdown'])('an owner chooses one of the answers to a question of the kind "%s"', (kind) => {
  const answer = ask(kind, ['Few', 'Many']);
  fireEvent.press(screen.getByText('Pumili'));
  fireEvent.press(screen.getByText('Many'));
  expect(answer).toHaveBeenCalledWith('1', 'Many');
});

test.each([
  ['text', ['Few', 'Many']],
  ['unknown', []],
])('an owner types the answer to a question of the kind "%s" with the answers %j', (kind, values) => {
  const answer = ask(kind, values);
  fireEvent.changeText(screen.getByTestId('answer-1'), 'Some');
  expect(answer).toHaveBeenCalledWith('1', 'Some');
});
