const provinces = [...'京津沪渝苏浙豫粤川陕冀辽吉皖闽鄂湘鲁晋黑赣贵甘琼云青蒙藏宁桂新', '', '', '', ''];
const letters = [...'1234567890ABCDEFGHJKLMNOPQRSTUVWXYZ', '', '', ''];

const cellCount = 8;
const requiredCells = 7;

/** Characters of a license plate, and the index of the cell that the next key fills. 8 if all cells are full. */
export type LicensePlate = { inputs: string[]; inputIndex: number };

export type PlateKey = { character: string; kind: 'character' | 'blank' | 'delete' | 'confirm'; disabled: boolean };

export function createLicensePlateInput(characters: readonly string[] = []): LicensePlate {
  const inputs = Array.from({ length: cellCount }, (_, index) => characters[index] ?? '');
  return { inputs, inputIndex: inputs.findLastIndex(Boolean) + 1 };
}

/**
 * Returns the keys for a cell of a license plate: provinces for the first, letters for the second, then letters and
 * digits. The letter O is disabled after the second cell, because it looks like a zero.
 */
export function getPlateKeys(inputIndex: number): PlateKey[] {
  const table = inputIndex === 0 ? provinces : letters;
  return table.map((character, place) => ({
    character,
    kind: getKeyKind(character, table.length - place),
    disabled: inputIndex === 1 ? /\d/.test(character) : inputIndex > 1 && character === 'O',
  }));
}

function getKeyKind(character: string, remainingKeys: number): PlateKey['kind'] {
  if (character) return 'character';
  if (remainingKeys === 1) return 'confirm';
  return remainingKeys === 2 ? 'delete' : 'blank';
}

export function applyPlateKey({ inputs, inputIndex }: LicensePlate, { character, kind }: PlateKey): LicensePlate {
  if (inputIndex >= cellCount) return { inputs, inputIndex };
  const next = kind === 'delete' ? inputIndex - 1 : inputIndex + 1;
  return {
    inputs: inputs.map((input, index) => (index === inputIndex ? character : input)),
    inputIndex: Math.min(Math.max(next, 0), cellCount - 1),
  };
}

/** Checks whether all required cells are filled. Only plates of new-energy vehicles have an eighth character. */
export const isPlateComplete = ({ inputs }: LicensePlate) => inputs.slice(0, requiredCells).every(Boolean);
