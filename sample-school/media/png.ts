import { deflateSync } from "node:zlib";

/** Returns the colour of a point. Both coordinates range from 0 to 1. */
export type Painter = (x: number, y: number) => number[];

const table = Array.from({ length: 256 }, (_, index) => {
  let code = index;
  for (let bit = 0; bit < 8; bit++) code = code & 1 ? 0xedb88320 ^ (code >>> 1) : code >>> 1;
  return code >>> 0;
});

function checksum(data: Buffer): number {
  let code = 0xffffffff;
  for (const byte of data) code = table[(code ^ byte) & 255] ^ (code >>> 8);
  return (code ^ 0xffffffff) >>> 0;
}

function chunk(name: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name, "latin1"), data]);
  const size = Buffer.alloc(4);
  const sum = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(checksum(named));
  return Buffer.concat([size, named, sum]);
}

/** Positions of the samples inside a pixel, in each direction. Nine samples for each pixel smooth the edges. */
const offsets = [1 / 6, 3 / 6, 5 / 6];
const SAMPLES = offsets.length ** 2;

/**
 * Each row begins with a zero byte, which means that the row has no PNG filter. The loops are optimised for speed,
 * because phones wait for these images.
 */
function linesOf(size: number, paint: Painter): Buffer {
  const lines = Buffer.alloc(size * (1 + 4 * size));
  let place = 0;
  for (let row = 0; row < size; row++) {
    place++;
    for (let column = 0; column < size; column++, place += 4) {
      const sum = [0, 0, 0, 0];
      for (const dx of offsets)
        for (const dy of offsets) {
          const colour = paint((column + dx) / size, (row + dy) / size);
          for (let part = 0; part < 4; part++) sum[part] += colour[part];
        }
      for (let part = 0; part < 4; part++) lines[place + part] = Math.round(sum[part] / SAMPLES);
    }
  }
  return lines;
}

/** Renders a square PNG. React Native's image views don't render SVG on phones. */
export function drawPng(size: number, paint: Painter): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  header.set([8, 6, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(linesOf(size, paint))),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}
