import type { ImageSourcePropType } from "react-native";

/** The pictures that each school provides for its build, by the names that views use for them. */
const schoolPictures = {
  logo: require("school/logo"),
  greylogo: require("school/greylogo"),
  loginbackground: require("school/loginbackground"),
  featuregraphics: require("school/featuregraphics"),
} as const;

export type SchoolPictureName = keyof typeof schoolPictures;

/** Returns the source for an image view, from a URL or the name of a school picture. */
export const pictureSource = (uri?: string | null): ImageSourcePropType =>
  uri && Object.hasOwn(schoolPictures, uri)
    ? schoolPictures[uri as SchoolPictureName]
    : { uri: uri ?? undefined };
