import { toRgb } from "../config/colours";
import { moods, numbersFrom } from "./covers";
import { drawPng } from "./png";

const SIZE = 240;
const opaque = (colour: string) => [...toRgb(colour), 255];

const drawn = new Map<string, Buffer>();

/** A cover as a PNG, because phones don't render SVG in the images of lessons. */
export function landscape(name: string): Buffer {
  const known = drawn.get(name) ?? draw(name);
  drawn.set(name, known);
  return known;
}

function draw(name: string): Buffer {
  const next = numbersFrom(name);
  const { sky, light, near, far } = moods[Math.floor(next() * moods.length)];
  const [top, bottom, sun, front, back] = [...sky, light, near, far].map(opaque);
  const [sunX, sunY, radius, wave] = [
    0.2 + next() * 0.6,
    0.15 + next() * 0.25,
    0.08 + next() * 0.07,
    next() * 6,
  ];
  return drawPng(SIZE, (x, y) => {
    if (y > 0.75 + 0.06 * Math.sin(5 * x + wave)) return front;
    if (y > 0.58 + 0.08 * Math.sin(7 * x - wave)) return back;
    if ((x - sunX) ** 2 + (y - sunY) ** 2 < radius ** 2) return sun;
    return top.map((part, index) => part + (bottom[index] - part) * y);
  });
}
