/*
 * Computes a captcha image pixel by pixel and packs it as a PNG with nothing but zlib. The key
 * seeds the random generator, whose values fix the colour, digits and lines before any pixel is
 * computed. Changing the order or number of these draws changes the picture of every key.
 */
import { deflateSync } from 'node:zlib';
import { createRandom } from './random';

const WIDTH = 200;
const HEIGHT = 80;

/**
 * Creates a PNG of the digits "8888" on a noisy background. Each key has its own variation. SVG isn't possible, because
 * React Native's image view doesn't support it.
 */
export function createCaptchaPng(key: string) {
  const { between } = createRandom(key);
  const ink = [between(0, 90), between(40, 110), between(90, 170)];
  const digits = [0, 1, 2, 3].map(place => ({
    x: 34 + place * 44 + between(-5, 5),
    y: HEIGHT / 2 + between(-6, 6),
    turn: between(-0.4, 0.4),
    size: between(11, 14),
  }));
  const lines = [0, 1, 2].map(() => ({ y: between(10, 70), slope: between(-0.2, 0.2), wave: between(4, 12) }));

  /** Returns the ink density of a point, from 0 to 1. Each digit 8 consists of two rings on top of each other. */
  const inkAt = (x: number, y: number) => {
    // Turns the point into the digit's own axes, then measures how far it is from the outline of
    // either ring.
    const distances = digits.flatMap(({ x: left, y: top, turn, size }) => {
      const across = (x - left) * Math.cos(turn) + (y - top) * Math.sin(turn);
      const down = (y - top) * Math.cos(turn) - (x - left) * Math.sin(turn);
      return [Math.abs(Math.hypot(across, down + size) - size), Math.abs(Math.hypot(across, down - size) - size)];
    });
    // The added 2 makes lines thinner than digits: ink fades out 3.5 pixels from a ring but 1.5
    // from a line.
    const noise = lines.map(line => Math.abs(line.y + line.slope * x + line.wave * Math.sin(x / 18) - y) + 2);
    return Math.min(1, Math.max(0, 3.5 - Math.min(...distances, ...noise)));
  };

  const rows: number[] = [];
  for (let y = 0; y < HEIGHT; y++) {
    // PNG expects a filter byte before each row; 0 leaves the row unfiltered.
    rows.push(0);
    for (let x = 0; x < WIDTH; x++) {
      const strength = inkAt(x, y);
      for (const colour of ink) rows.push(Math.round(244 + (colour - 244) * strength));
    }
  }
  return png(Buffer.from(rows));
}

function png(rows: Buffer) {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  header.set([8, 2], 8);
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([signature, chunk('IHDR', header), chunk('IDAT', deflateSync(rows)), chunk('IEND')]);
}

function chunk(type: string, data = Buffer.alloc(0)) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(4);
  frame.writeUInt32BE(data.length);
  // The length counts the data alone, whereas the checksum also covers the type.
  return Buffer.concat([frame, body, checksum(body)]);
}

function checksum(data: Buffer) {
  let sum = ~0;
  for (const byte of data) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (0xedb88320 & -(sum & 1));
  }
  const result = Buffer.alloc(4);
  result.writeUInt32BE(~sum >>> 0);
  return result;
}
