import { SvgPicture } from "@/platform/svg";
import { useKittenTheme } from "@/ui-mobile/theme";

/** Line width of the circle. It is twice the circle's radius, so the line fills the whole disc. */
const LINE = 10;
const SIZE = 2 * LINE;
const AROUND = Math.PI * LINE;

const circle = (color: string, part = 1) =>
  `<circle cx="${LINE}" cy="${LINE}" r="${LINE / 2}" fill="none" stroke="${color}" stroke-width="${LINE}" ` +
  `stroke-dasharray="${part * AROUND} ${AROUND}" transform="rotate(-90 ${LINE} ${LINE})"/>`;

/** A disc that fills up as the download progresses, from 0 to 1. */
export function DownloadProgress({ downloadPercentage = 0 }: { downloadPercentage?: number }) {
  const colors = useKittenTheme();
  const circles = circle(colors["color-basic-500"]) + circle(colors["color-primary-500"], downloadPercentage);
  const xml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIZE} ${SIZE}">${circles}</svg>`;
  return <SvgPicture xml={xml} width={SIZE} height={SIZE} />;
}
