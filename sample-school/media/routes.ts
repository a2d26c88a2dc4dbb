import { readFileSync } from "node:fs";
import { join } from "node:path";
import { mainColour } from "../config/data";
import { bytes, picture, refuse } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";
import { cover, icon } from "./covers";
import { film } from "./films";
import { landscape } from "./landscapes";
import { sheet } from "./lessonFiles";
import { personPicture, schoolLogo, unknownPerson } from "./pictures";

function logo({ school, params }: Call) {
  const document = school.configurations.get(Number(params.school));
  return document
    ? bytes(schoolLogo(mainColour(document)), "image/png")
    : refuse(404, "There is no such school.");
}

function assetIcon({ params }: Call) {
  const drawing = icon(params.file.replace(/\.png$/, ""));
  return drawing ? picture(drawing) : refuse(404, "There is no such icon.");
}

const person = ({ params }: Call) => bytes(personPicture(params.file), "image/png");

/** Phones send no Accept header. They get a PNG, because their image views can't render SVG. */
const scenery =
  (isBanner: boolean) =>
  ({ headers, params }: Call) => {
    const name = params.file.replace(/\.svg$/, "");
    return headers.accept ? picture(cover(name, isBanner)) : bytes(landscape(name), "image/png");
  };

const still = () => bytes(readFileSync(join(__dirname, "films", "still.png")), "image/png");

export const mediaRoutes = [
  open("thumbnails", "GET", "/*", still),
  open("stream", "GET", "/*", film),
  open("media", "GET", "/school/:school/logo.png", logo),
  open("media", "GET", "/banners/:file", scenery(true)),
  open("media", "GET", "/covers/:file", scenery(false)),
  // Drawings are always sent as SVG, because the category tiles that show them can render SVG on phones, too.
  open("media", "GET", "/drawings/:file", ({ params }) => picture(cover(params.file.replace(/\.svg$/, "")))),
  open("media", "GET", "/landscapes/:file", ({ params }) => bytes(landscape(params.file), "image/png")),
  open("media", "GET", "/people/:file", person),
  open("tavoro", "GET", "/schools/:school/teachers/photoes/:teacher/:file", person),
  open("media", "GET", "/assets/defaultProfile-mobile-app.jpeg", () => bytes(unknownPerson(), "image/png")),
  open("media", "GET", "/assets/icons/:file", assetIcon),
  open("media", "GET", "/certificates/:file", ({ params }) =>
    bytes(sheet(`Certificate: ${params.file.replace(/\.pdf$/, "").replaceAll("-", " ")}`), "application/pdf"),
  ),
];
