interface Piece {
  status: 206 | 416;
  body: Buffer;
  place: string;
}

/** Returns the requested byte range. Players need it to seek in a video. */
export function cut(whole: Buffer, range = ""): Piece | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!from && !to) return undefined;
  const { length } = whole;
  const first = from ? Number(from) : Math.max(0, length - Number(to));
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  if (first > last) return { status: 416, body: Buffer.alloc(0), place: `bytes */${length}` };
  return { status: 206, body: whole.subarray(first, last + 1), place: `bytes ${first}-${last}/${length}` };
}
