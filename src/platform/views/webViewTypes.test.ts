import { hear } from './webViewTypes';

test.each([
  ['https://forms.example/upgrade?step=2', true],
  ['https://forms.example', true],
  ['http://forms.example', false],
  ['https://forms.example:8443', false],
  ['https://forms.example.evil.example', false],
  ['null', false],
  ['', false],
])('a message from %p is heard: %p', (sender, isHeard) => {
  const onMessage = jest.fn();
  hear({ onMessage, hears: ['https://forms.example/upgrade', ''] }, 'getlocation', sender);
  expect(onMessage.mock.calls).toEqual(isHeard ? [['getlocation', 'https://forms.example']] : []);
});
