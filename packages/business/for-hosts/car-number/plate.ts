const provinces = [...'京津沪渝苏浙豫粤川陕冀辽吉皖闽鄂湘鲁晋黑赣贵甘琼云青蒙藏宁桂新', '', '', '', ''];
const letters = [...'1234567890ABCDEFGHJKLMNOPQRSTUVWXYZ', '', '', ''];

const cellCount = 8;
const requiredCells = 7;

/** The cells of a licence plate and the one that the next key fills; 8 when there is none. */
export type Plate = { inputs: string[]; inputIndex: number };

export type PlateKey = { character: string; kind: 'character' | 'blank' | 'delete' | 'confirm'; disabled: boolean };

export function createPlate(characters: readonly string[] = []): Plate {
  const inputs = Array.from({ length: cellCount }, (_, index) => characters[index] ?? '');
  return { inputs, inputIndex: inputs.findLastIndex(Boolean) + 1 };
}

/** A province, a letter, then letters and digits. The letter O is never among the latter, as it looks like a zero. */
export function keysFor(inputIndex: number): PlateKey[] {
  const table = inputIndex === 0 ? provinces : letters;
  return table.map((character, place) => ({
    character,
    kind: keyKind(character, table.length - place),
    disabled: inputIndex === 1 ? /\d/.test(character) : inputIndex > 1 && character === 'O',
  }));
}

function keyKind(character: string, placesLeft: number): PlateKey['kind'] {
  if (character) return 'character';
  if (placesLeft === 1) return 'confirm';
  return placesLeft === 2 ? 'delete' : 'blank';
}

export function pressKey({ inputs, inputIndex }: Plate, { character, kind }: PlateKey): Plate {
  if (inputIndex >= cellCount) return { inputs, inputIndex };
  const next = kind === 'delete' ? inputIndex - 1 : inputIndex + 1;
  return {
    inputs: inputs.map((input, index) => (index === inputIndex ? character : input)),
    inputIndex: Math.min(Math.max(next, 0), cellCount - 1),
  };
}

/** The eighth cell is only filled for new-energy vehicles. */
export const isComplete = ({ inputs }: Plate) => inputs.slice(0, requiredCells).every(Boolean);
