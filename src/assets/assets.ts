import { Asset } from "expo-asset";
import { illustrations } from "./illustrations";
import type { SchoolPictureName } from "./schoolPictures";

const address = (picture: number) => Asset.fromModule(picture).uri;
const schoolPicture = (name: SchoolPictureName) => name;

const logo = {
  whatsappLogo: address(require("./images/whatsapp.png")),
  googleLogo: address(require("./images/GoogleLogo.png")),
  facebookLogo: address(require("./images/facebook.png")),
  tavoroLogo: address(require("./images/tavorologo.png")),
  logo: schoolPicture("logo"),
  greylogo: schoolPicture("greylogo"),
  githubLogo: address(require("./images/githubLogo.png")),
};

const icons = {
  googlePlus: address(require("./icons/G+Icon.png")),
  facebook: address(require("./icons/facebook.png")),
  instagram: address(require("./icons/instagram.png")),
  linkedin: address(require("./icons/linkedin.png")),
  youtube: address(require("./icons/YoutubeIcon.png")),
  twitter: address(require("./icons/twitter.png")),
  telegram: address(require("./icons/telegram.png")),
  attachmentLight: address(require("./icons/Attachment.png")),
  moreLight: address(require("./icons/Ellipsis.png")),
  attachmentDark: address(require("./icons/AttachmentDark.png")),
  moreDark: address(require("./icons/EllipsisDark.png")),
};

const defaultProfile = address(require("./images/defaultProfile.jpeg"));

const images = {
  defaultProfile,
  defaultFeatured: address(require("./images/defaultFeatured.png")),
  defaultAlertBackground: address(require("./images/defaultAlertBackground.png")),
  defaultRecentEntity: address(require("./images/defaultRecentEntity.png")),
  featuregraphics: schoolPicture("featuregraphics"),
  gift: address(require("./images/gift.png")),
  starOutline: address(require("./images/star-outline.png")),
  star: address(require("./images/star.png")),
  starHalf: address(require("./images/star-half.png")),
  done: address(require("./images/Ok-rafiki.png")),
  loadingDashboard: address(require("./emptyScreen/loadingDashboard.png")),
  videoBackground: address(require("./playerImages/video-type-default-bg.png")),
  pdfBackground: address(require("./playerImages/pdf-type-default-bg.png")),
  htmlBackground: address(require("./playerImages/html-type-default-bg.png")),
  audioThumbnail: address(require("./playerImages/audiothumbnail.png")),
};

const discussion = {
  noReply: address(require("./errorIcons/errorstatessubmission.png")),
  get uploadingAttachment() {
    return illustrations.uploadingAttachment;
  },
  get cancelUploading() {
    return illustrations.cancelUploading;
  },
};

/** The app's built-in pictures: addresses, names of school pictures and SVG texts, each drawn by `Image`. */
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
  defaultProfile,
};
export type Assets = typeof assets;

/** Default pictures as handles that an image view takes as its source. */
export const Images = {
  defaultProfile: require("./images/defaultProfile.jpeg") as number,
  visible: require("./images/visible.png") as number,
  invisible: require("./images/invisible.png") as number,
  categoryImage: require("./images/categoryCardDefault.png") as number,
};
