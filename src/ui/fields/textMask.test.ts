import { applyMask, editMasked } from './textMask';

test.each([
  ['999 999 9999', '9175', '917 5'],
  ['999 999 9999', '09175550142', '917 555 0142'],
  ['999 999 9999', '+63 917-555-0142', '917 555 0142'],
  ['999 999 9999', '+63 0917 555 0142', '917 555 0142'],
  ['999 999 9999', '0', '0'],
  ['999 999 9999', '0912', '912'],
  ['999 999 9999', '+63 9', '9'],
  ['9999 999 9999', '639175550142', '0917 555 0142'],
  ['(999) 999 9999', '917 555 0142', '(917) 555 0142'],
  ['9999 9999', '09175550142', '0917 5550'],
  ['99999999999', '09175550142', '09175550142'],
])('%s holds %s as %s', (mask, typed, shown) => expect(applyMask(mask, typed)).toBe(shown));

test.each([
  ['a digit typed at the end', '917', '9175|', '917 5|'],
  ['a digit typed in the middle', '917 555', '910|7 555', '910| 755 5'],
  ['a digit deleted in the middle', '917 555', '9|7 555', '9|75 55'],
  ['a blank deleted', '917 555', '917|555', '91|5 55'],
  ['a number pasted over another', '917 555 0142', '+63 918 444 0199|', '918 444 0199|'],
  ['a number pasted over the same one', '917 555 0142', '9175550142|', '917 555 0142|'],
  ['a number pasted as it is shown', '917 555 0142', '917 555 0142|', '917 555 0142|'],
])('%s keeps the caret in its place', (_, shown, edit, expected) => {
  const { text, caret } = editMasked('999 999 9999', shown, edit.replace('|', ''), edit.indexOf('|'));
  expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(expected);
});
