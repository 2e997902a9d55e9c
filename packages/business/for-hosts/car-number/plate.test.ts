/*
 * Checks the plate logic by pressing keys in sequence, as the keyboard would, and then by asking
 * which keys each kind of cell enables. The expected values cover the text, the index of the next
 * cell and completeness together, since one key press can change all three.
 */
import { applyPlateKey, createLicensePlateInput, getPlateKeys, isPlateComplete, type LicensePlate } from './plate';

/**
 * Looks the key up again before each press, because the table and the disabled keys depend on the
 * cell reached so far. A name is either a character or a kind such as "delete". Missing and
 * disabled keys throw, so a row can't pass by pressing something the user couldn't.
 */
function type(plate: LicensePlate, ...keys: string[]) {
  return keys.reduce((typed, name) => {
    const key = getPlateKeys(typed.inputIndex).find(({ character, kind }) => character === name || kind === name);
    if (!key || key.disabled) throw new Error(`no key ${name}`);
    return applyPlateKey(typed, key);
  }, plate);
}

// Typing stops at index 7, so another key overwrites the last cell; index 8 comes only from
// creating a full plate, and then keys change nothing. In the row that deletes from an empty cell,
// the index goes from 4 to 3 to 2, and "3" replaces the "1" there.
test.each([
  ['seven characters', createLicensePlateInput(), [...'京A12345'], '京A12345', 7, true],
  ['a new-energy plate', createLicensePlateInput(), [...'粤BD12345'], '粤BD12345', 7, true],
  ['typing repeatedly in the last cell', createLicensePlateInput([...'粤BD1234']), ['5', '6'], '粤BD12346', 7, true],
  ['deleting from an empty cell', createLicensePlateInput([...'京A12']), ['delete', 'delete', '3'], '京A3', 3, false],
  ['deleting at the start', { inputs: ['京', '', '', '', '', '', '', ''], inputIndex: 0 }, ['delete'], '', 0, false],
  ['pressing an empty key', createLicensePlateInput([...'京A1']), ['blank', '2'], '京A12', 5, false],
  [
    'adding an eighth character to a confirmed plate',
    createLicensePlateInput([...'京A12345', '']),
    ['6'],
    '京A123456',
    7,
    true,
  ],
  ['typing after the last cell', createLicensePlateInput([...'粤BD12345']), ['1', 'delete'], '粤BD12345', 8, true],
])('enters a plate number: %s', (_, plate, keys, text, inputIndex, complete) => {
  // Joining hides empty cells, so the index is compared too: after "blank" and "2" the text is
  // 京A12, but the index is 5.
  const typed = type(plate, ...keys);
  expect([typed.inputs.join(''), typed.inputIndex, isPlateComplete(typed)]).toEqual([text, inputIndex, complete]);
});

test.each([
  [0, '京', '1'],
  [1, 'O', '1'],
  [2, '1', 'O'],
  [7, 'Z', 'O'],
])('cell %i accepts %s but not %s', (inputIndex, accepted, rejected) => {
  // A rejected character may be disabled or missing from the table altogether, as "1" is for the
  // first cell.
  const enabledKeys = getPlateKeys(inputIndex).filter(key => !key.disabled);
  expect(enabledKeys.some(key => key.character === accepted)).toBe(true);
  expect(enabledKeys.some(key => key.character === rejected)).toBe(false);
});
