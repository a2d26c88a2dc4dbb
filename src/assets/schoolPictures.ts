import type { ImageSourcePropType } from "react-native";

/** Pictures that each school's build brings along, under the names by which views ask for them. */
const schoolPictures = {
  logo: require("school/logo"),
  greylogo: require("school/greylogo"),
  loginbackground: require("school/loginbackground"),
  featuregraphics: require("school/featuregraphics"),
} as const;

export type SchoolPictureName = keyof typeof schoolPictures;

/** What a plain image view draws for an address or for the name of a school picture. */
export const pictureSource = (uri?: string | null): ImageSourcePropType =>
  uri && Object.hasOwn(schoolPictures, uri)
    ? schoolPictures[uri as SchoolPictureName]
    : { uri: uri ?? undefined };
