import { moderateScale } from "./moderateScale";

export const categoryThumbnail = Object.freeze({
  THUMBNAIL_SIZE: moderateScale(56),
  ICON_SIZE: moderateScale(24),
  IMAGE_SIZE: moderateScale(64),
  BORDER_RADIUS_CIRCLE: moderateScale(50),
});

export const bannerThumbnail = Object.freeze({
  THUMBNAIL_SIZE: moderateScale(40),
  ICON_SIZE: moderateScale(20),
});

export const titleCard = Object.freeze({
  THUMBNAIL_SIZE: moderateScale(40),
  THUMBNAIL_IMAGE_SIZE: moderateScale(48),
});

/** Width of the picture in title cards and newsfeed cards. */
export const lessonThumbnail = Object.freeze({
  IMAGE_WIDTH: moderateScale(328),
});

export const wideCardLessonThumbnail = Object.freeze({
  IMAGE_WIDTH_SMALL: moderateScale(48),
  IMAGE_WIDTH_LARGE: moderateScale(80),
});

export const mediaCardThumbnailWidth = Object.freeze({
  SMALL: moderateScale(160),
  MEDIUM: moderateScale(240),
});

/**
 * Height and animation of the top bar that can hide while the learner scrolls. Lists leave space for this bar.
 * `ANIM_DURATION` is in milliseconds.
 */
export const topNavBar = Object.freeze({
  HEIGHT: 56,
  ANIM_DURATION: 200,
});

export const illustrationSize = Object.freeze({
  WIDTH: moderateScale(328),
  HEIGHT: moderateScale(240),
});

export const carousel = Object.freeze({
  XS_HEIGHT: moderateScale(81),
  WIDTH: moderateScale(328),
});

export const bottomsheetStandard = Object.freeze({
  HEIGHT: moderateScale(56),
  MIN_CLOSING_HEIGHT: moderateScale(5),
});

export const profileCard = Object.freeze({
  HEIGHT: moderateScale(531),
  HALL_OF_FAME_HEIGHT: moderateScale(502),
  HALL_OF_FAME_WIDTH: moderateScale(330),
});

export const storeThumbnails = Object.freeze({
  WIDTH: 270,
});
