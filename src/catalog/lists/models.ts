import type { EnrollmentState } from "@/core/enums";
import type { TimeValue } from "@/core/utils";
import type { PriceRecord } from "@/ui-mobile/pricing";
import type { SxStyle } from "@/ui-mobile/theme";
import type { CourseDetails } from "../models/products";

type Shown = "courseType" | "courseStatus" | "courseTitle" | "courseImageUrl";
type Counts = "lessonCount" | "testCount" | "coursesCount";

/** What lists and cards read of a product. Records of the catalogue have it, and those of a bundle's members. */
export interface ListedProduct extends Pick<CourseDetails, Shown>, Partial<Pick<CourseDetails, Counts>> {
  enrollmentState?: EnrollmentState;
  courseStartTime: TimeValue | null;
  courseEndTime: TimeValue | null;
  /** The end of the learner's access. */
  courseEpiryTime?: TimeValue | null;
}

/** Completed lessons by course. */
export type CompletionMap = Readonly<Record<number, readonly number[] | undefined>>;

/** How lists reckon with products; every screen's helpers have these functions. */
export interface ProductRules {
  /** A whole number of percent. */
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

/** Opens a product. A test's card adds whether the app is dark, for pages outside the app. */
export type OnCoursePress = (
  courseType: CourseDetails["courseType"],
  id: number,
  isDarkMode?: boolean,
) => unknown;

/** What every card of a product takes. */
export interface ProductCardInputs extends Partial<ProductRules> {
  courseDetails: ListedProduct & { id: number };
  /** By product. */
  pricing?: Readonly<Record<number, PriceRecord | undefined>>;
  courseCompletionStatsRaw?: { courseCompletionData?: CompletionMap | null };
  /** Whether the school sells its products one by one. */
  isOTPMode?: boolean;
  /** Whether the learner's access has ended. */
  isCourseExpired?: boolean;
  onPress?: OnCoursePress;
  /** Of media cards; the other kinds are as wide as their place. */
  width?: number;
  /** Of the picture of a media card that is as wide as its place. */
  thumbnailWidth?: number;
  cardContainerStyle?: SxStyle;
  /** A kind of card that a single list wants in place of the school's usual one. */
  customEntity?: string | null;
  /** The card's place in its list. */
  index?: number;
}

/** The settings of a list on one of the school's screens. Whatever is left out has a default. */
export interface ContentConfig {
  header?: string;
  showCount?: boolean;
  /** Where "View All" stands: "header" or "footer". */
  viewAllLocation?: string;
  /** At most this many cards; only then can there be more to view. */
  numberOfCards?: number;
  width?: number;
  numColumns?: number;
  cardContainerStyle?: SxStyle;
  /** Lists this category's products in place of the entity's. */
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
  /** Names the products and the card that draws them. */
  entity: string;
  /** The layout. */
  organism?: string;
  config?: ContentConfig;
  sectionListConfig?: { entityOrder?: readonly SectionEntry[] };
  /** Of `ProductsList`: the field that groups products into sections, and further entities to list. */
  sectionKey?: string;
  order?: readonly string[];
}
