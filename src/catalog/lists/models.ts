import type { EnrollmentState } from "@/core/enums";
import type { TimeValue } from "@/core/utils";
import type { PriceRecord } from "@/ui-mobile/pricing";
import type { SxStyle } from "@/ui-mobile/theme";
import type { CourseDetails } from "../models/products";

type Shown = "courseType" | "courseStatus" | "courseTitle" | "courseImageUrl";
type Counts = "lessonCount" | "testCount" | "coursesCount";

/**
 * The fields of a product that lists and cards need. Products of the catalogue and products inside a bundle both
 * have them.
 */
export interface ListedProduct extends Pick<CourseDetails, Shown>, Partial<Pick<CourseDetails, Counts>> {
  enrollmentState?: EnrollmentState;
  courseStartTime: TimeValue | null;
  courseEndTime: TimeValue | null;
  /** The end of the learner's access. */
  courseEpiryTime?: TimeValue | null;
}

/** Ids of the completed lessons, by course id. */
export type CompletionMap = Readonly<Record<number, readonly number[] | undefined>>;

/** Functions that calculate a product's progress and status. The `helpers` of every screen contain them. */
export interface ProductRules {
  /** The learner's progress in percent, as a whole number. */
  calculateCourseCompletion: (
    completion: CompletionMap | null | undefined,
    id: number,
    count: number,
  ) => number;
  findTestStatus: (
    start: TimeValue | null,
    end: TimeValue | null,
    status?: CourseDetails["courseStatus"],
  ) => { status: string };
}

/**
 * Opens a product. The cards of tests also pass whether the app is in dark mode, so that web pages can open in the same
 * mode.
 */
export type OnCoursePress = (
  courseType: CourseDetails["courseType"],
  id: number,
  isDarkMode?: boolean,
) => unknown;

export interface ProductCardInputs extends Partial<ProductRules> {
  courseDetails: ListedProduct & { id: number };
  /** Prices by product id. */
  pricing?: Readonly<Record<number, PriceRecord | undefined>>;
  courseCompletionStatsRaw?: { courseCompletionData?: CompletionMap | null };
  /** Whether the school sells single products for a one-time payment, and no subscriptions. */
  isOTPMode?: boolean;
  /** Whether the learner's access has ended. */
  isCourseExpired?: boolean;
  onPress?: OnCoursePress;
  /** Width of a media card. Wide cards and list rows ignore it, because they fill their container. */
  width?: number;
  /** Width of the picture in a media card that has no `width` and fills its container. */
  thumbnailWidth?: number;
  cardContainerStyle?: SxStyle;
  /** Type of card for a single list, which replaces the school's usual type. */
  customEntity?: string | null;
  index?: number;
}

/** The settings of a list on one of the school's screens. Missing settings have default values. */
export interface ContentConfig {
  header?: string;
  showCount?: boolean;
  /** Position of the "View All" link: "header" or "footer". */
  viewAllLocation?: string;
  /** Maximum number of cards. Only lists with a maximum can have a "View All" link. */
  numberOfCards?: number;
  width?: number;
  numColumns?: number;
  cardContainerStyle?: SxStyle;
  /** If given, the list shows the products of this category, whatever its `entity` is. */
  categoryFilterId?: number;
  customEntityVariant?: string;
  hideFooter?: boolean;
}

export interface SectionEntry {
  entity: string;
  entityConfig?: ContentConfig;
  customEntityVariant?: string;
}

/** One list of a screen, as the school's template configuration describes it. */
export interface ScreenContentEntry {
  /** Selects the products of the list and the type of their cards. */
  entity: string;
  /** Layout of the list. */
  organism?: string;
  config?: ContentConfig;
  sectionListConfig?: { entityOrder?: readonly SectionEntry[] };
  /** The field that groups the products into sections. Only `ProductsList` uses it. */
  sectionKey?: string;
  /** Further entities whose products the list shows, such as "enrolledTest". Only for `ProductsList`. */
  order?: readonly string[];
}
