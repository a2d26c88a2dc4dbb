import { toRgb } from "../config/colours";
import { drawPng, type Painter } from "./png";

const clear = [0, 0, 0, 0];
const cream = [255, 246, 224, 255];
const amber = [246, 181, 62, 255];

const distance = (x: number, y: number, cx: number, cy: number) => Math.hypot(x - cx, y - cy);

/** Whether a point lies in a square with rounded corners, the shape of app icons. */
function inTile(x: number, y: number): boolean {
  const radius = 0.23;
  const dx = Math.max(Math.abs(x - 0.5) - (0.5 - radius), 0);
  const dy = Math.max(Math.abs(y - 0.5) - (0.5 - radius), 0);
  return Math.hypot(dx, dy) <= radius;
}

/** The logo: an open book with a rising sun. */
const logo =
  (colour: number[]): Painter =>
  (x, y) => {
    if (!inTile(x, y)) return clear;
    const fromSun = distance(x, y, 0.5, 0.56);
    const angle = Math.atan2(0.56 - y, x - 0.5) / Math.PI;
    const spread = Math.abs(x - 0.5);
    const page = 0.62 + spread * 0.16 - Math.sin(Math.min(spread / 0.32, 1) * Math.PI) * 0.05;
    if (spread < 0.33 && y > page && y < page + 0.14) return spread < 0.012 ? colour : cream;
    if (y > page) return colour;
    if (fromSun < 0.15) return amber;
    const isRay = Math.abs(((angle * 8 + 0.5) % 1) - 0.5) < 0.13;
    return fromSun > 0.2 && fromSun < 0.33 && angle > 0.05 && angle < 0.95 && isRay ? amber : colour;
  };

/** A portrait that shows head and shoulders. */
const portrait =
  (back: number[], front: number[]): Painter =>
  (x, y) =>
    distance(x, y, 0.5, 0.4) < 0.17 || distance(x, y, 0.5, 1.02) < 0.4 ? front : back;

const opaque = (hex: string) => [...toRgb(hex), 255];

const drawn = new Map<string, Buffer>();

function once(name: string, size: number, paint: Painter): Buffer {
  const known = drawn.get(name) ?? drawPng(size, paint);
  drawn.set(name, known);
  return known;
}

export const schoolLogo = (colour: string) => once(`logo ${colour}`, 192, logo(opaque(colour)));

const backs = ["#F6B53E", "#7FB7AE", "#E58F6A", "#8FA6D9", "#B58BB0", "#93B36B"];

/** Avatar whose colour is derived from the person's name. */
export function personPicture(name: string) {
  const sum = [...name].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return once(`person ${name}`, 128, portrait(opaque(backs[sum % backs.length]), opaque("#16252A")));
}

export const unknownPerson = () => once("unknown", 128, portrait(opaque("#DCE5E4"), opaque("#80938F")));
