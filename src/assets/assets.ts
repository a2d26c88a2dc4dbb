import { Asset } from "expo-asset";
import { Image, Platform } from "react-native";
import { illustrations } from "./illustrations";
import type { SchoolPictureName } from "./schoolPictures";

/**
 * Returns the address of a picture. `Asset` is only used in browsers, because after an update by `expo-updates` it
 * returns addresses that image views on phones can't open.
 */
const addressOf = (picture: number) =>
  Platform.OS === "web" ? Asset.fromModule(picture).uri : Image.resolveAssetSource(picture).uri;

/**
 * Adds a getter to `others` for the address of each picture. An address is only computed when a view reads it, because
 * the first screen needs only a few of the pictures.
 */
function withAddresses<Others extends object, Name extends string>(
  others: Others,
  pictures: Record<Name, () => number>,
) {
  const members = Object.entries<() => number>(pictures).map(([name, picture]) => {
    const get = () => addressOf(picture());
    return [name, { get, enumerable: true }] as const;
  });
  return Object.defineProperties(others, Object.fromEntries(members)) as Others &
    Readonly<Record<Name, string>>;
}
const schoolPicture = (name: SchoolPictureName) => name;

const logo = withAddresses(
  { logo: schoolPicture("logo"), greylogo: schoolPicture("greylogo") },
  {
    whatsappLogo: () => require("./images/whatsapp.png"),
    googleLogo: () => require("./images/GoogleLogo.png"),
    facebookLogo: () => require("./images/facebook.png"),
    tavoroLogo: () => require("./images/tavorologo.png"),
    githubLogo: () => require("./images/githubLogo.png"),
  },
);

const icons = withAddresses(
  {},
  {
    googlePlus: () => require("./icons/G+Icon.png"),
    facebook: () => require("./icons/facebook.png"),
    instagram: () => require("./icons/instagram.png"),
    linkedin: () => require("./icons/linkedin.png"),
    youtube: () => require("./icons/YoutubeIcon.png"),
    twitter: () => require("./icons/twitter.png"),
    telegram: () => require("./icons/telegram.png"),
    attachmentLight: () => require("./icons/Attachment.png"),
    moreLight: () => require("./icons/Ellipsis.png"),
    attachmentDark: () => require("./icons/AttachmentDark.png"),
    moreDark: () => require("./icons/EllipsisDark.png"),
  },
);

const images = withAddresses(
  { featuregraphics: schoolPicture("featuregraphics") },
  {
    defaultProfile: () => require("./images/defaultProfile.jpeg"),
    defaultFeatured: () => require("./images/defaultFeatured.png"),
    defaultAlertBackground: () => require("./images/defaultAlertBackground.png"),
    defaultRecentEntity: () => require("./images/defaultRecentEntity.png"),
    noReply: () => require("./errorIcons/errorstatessubmission.png"),
    gift: () => require("./images/gift.png"),
    starOutline: () => require("./images/star-outline.png"),
    star: () => require("./images/star.png"),
    starHalf: () => require("./images/star-half.png"),
    done: () => require("./images/Ok-rafiki.png"),
    loadingDashboard: () => require("./emptyScreen/loadingDashboard.png"),
    videoBackground: () => require("./playerImages/video-type-default-bg.png"),
    pdfBackground: () => require("./playerImages/pdf-type-default-bg.png"),
    htmlBackground: () => require("./playerImages/html-type-default-bg.png"),
    audioThumbnail: () => require("./playerImages/audiothumbnail.png"),
  },
);

const discussion = {
  get noReply() {
    return images.noReply;
  },
  get uploadingAttachment() {
    return illustrations.uploadingAttachment;
  },
  get cancelUploading() {
    return illustrations.cancelUploading;
  },
};

/**
 * Pictures for the app's own `Image` component: URLs of pictures in the app's code, SVG texts, and names such
 * as "logo" for pictures that each school provides itself.
 */
export const assets = {
  splashImage: schoolPicture("loginbackground"),
  logo,
  icons,
  illustrations,
  images,
  discussion,
  get customFieldsSuccess() {
    return illustrations.customFieldsSuccess;
  },
  get defaultProfile() {
    return images.defaultProfile;
  },
};
export type Assets = typeof assets;

/** Default pictures as asset ids, which image views accept as their source. */
export const Images = {
  defaultProfile: require("./images/defaultProfile.jpeg") as number,
  visible: require("./images/visible.png") as number,
  invisible: require("./images/invisible.png") as number,
  categoryImage: require("./images/categoryCardDefault.png") as number,
};
