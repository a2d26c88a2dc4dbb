/*
 * Declares types only, so nothing here checks the data at run time, and the converters have to
 * cope with values that are missing or malformed. ProductAnswer is the root that setCourseDetails
 * takes. It joins the access, syllabus, feature and selling groups, and through the syllabus it
 * reaches sections, lessons, tests, code challenges and the members of a bundle. Some fields hold
 * JSON inside a string and need a second parse before their content can be used.
 */
import type { CourseStatus, CourseType, EnrollmentState } from "@/core/enums";
import type { Achievement } from "../models/playing";
import type { ProductFeatures } from "../models/productFacts";
import type { PlatformTime } from "../models/times";
import type { PlayTimeAnswer } from "../watch-time/playTime";
import type { CodeAnswer } from "./codeChallenges";
import type { QuizAnswer } from "./mockTests";
import type { MarketingEvent } from "./unlocking";

// The types in this file describe a product in the server's response.

/** The school's server sends some booleans as 0 and 1. */
type Flag = boolean | number | null;

/**
 * A section doesn't list its lessons. They are matched through the section_id of each lesson.
 */
export interface SectionAnswer {
  id: number;
  resource_section_id?: number | null;
  title: string;
}

/**
 * The fields with JSON may be cut off or contain the text "null". One bad lesson must then yield
 * empty slides or attachments, without failing the whole product.
 */
export interface LessonAnswer {
  id: number;
  resource_lesson_id?: number | null;
  section_id: number;
  title: string;
  lesson_type: number;
  short_description?: string | null;
  long_description?: string | null;
  /**
   * Convert this before doing arithmetic, because adding 5 to the text "10" would give "105".
   */
  duration?: number | string | null;
  tag?: string | null;
  version?: number | null;
  is_trial?: Flag;
  /**
   * Test this for truthiness. A comparison with true would show a lesson that was hidden with 1.
   */
  hide_lesson?: Flag;
  quiz_id?: number | null;
  /** JSON with the attachments. */
  pdf_file_name?: string | null;
  /** JSON with the slides, or with the challenge of a coding lesson. */
  lesson_data?: string | null;
  like_id?: number | null;
  like_count?: number | null;
  created_at?: PlatformTime | null;
  thumbnail_file_name?: string | null;
  provider?: number | null;
  status?: number | null;
  start_time?: PlatformTime | null;
  end_time?: PlatformTime | null;
  embedded_text?: string | null;
  is_cancelled?: Flag;
  reason?: string | null;
  is_link?: Flag;
}

/**
 * One entry of the array in a lesson's lesson_data. The array may also hold null in place of an
 * entry, and "[null]" yields no slides.
 */
export interface SlideAnswer {
  src?: string | null;
  src_type?: number;
  src_id?: number | string | null;
  state?: number;
  /** The page that a SCORM, Tin Can or HTML package opens first, or the id of a test. */
  url?: string | number | null;
  no_of_formats?: number | null;
  content_id?: number | string | null;
  content_path?: string | null;
  content_path_extn?: string | null;
  code_id?: number;
}

/** A product in a list, for example in the school's list or among the contents of a bundle. */
export interface MemberAnswer {
  id: number;
  course_type?: CourseType | null;
  is_free?: Flag;
  signup_type?: number | null;
  new_course_access_type?: number | null;
  status?: CourseStatus | null;
  seo_title?: string | null;
  title?: string | null;
  tag?: string | null;
  short_description?: string | null;
  rating?: number | null;
  trial_lessons_count?: number | null;
  /**
   * For a test series this number becomes testCount, and lessonCount is 0.
   */
  lesson_count?: number | null;
  start_time?: PlatformTime | null;
  end_time?: PlatformTime | null;
  image_url?: string | null;
}

export interface CurriculumAnswer {
  section_name: string;
  lesson_name: string;
  preview_url: string;
}

/**
 * An entry without unlocks_at leaves its lesson locked. isLocked only looks for a value here and
 * doesn't compare the time with the clock.
 */
export interface UnlockedContent {
  content_id: number;
  unlocks_at?: PlatformTime | null;
}

export interface DripAnswer {
  /** JSON with the days until release, by lesson id. */
  dripping_data?: string | null;
  /**
   * Takes precedence over the product's dripping_start_date. With a start on 10 March and
   * {"87":3}, lesson 87 is released on 13 March.
   */
  start_time?: PlatformTime | null;
}

export interface AccessAnswer {
  is_bought?: Flag;
  is_enrolled?: Flag;
  activation_type?: EnrollmentState | null;
  end_date?: PlatformTime | null;
}

interface SyllabusAnswer {
  sections?: SectionAnswer[] | null;
  lessons?: LessonAnswer[] | null;
  quizzes?: QuizAnswer[] | null;
  codes?: CodeAnswer[] | null;
  bundle_courses?: MemberAnswer[] | null;
  curriculums?: CurriculumAnswer[] | null;
  /**
   * The mere presence of this object switches the schedule on. Lessons that its dripping_data
   * doesn't mention then stay locked without a date.
   */
  drip_data?: DripAnswer | null;
  dripping_start_date?: PlatformTime | null;
  sequential_learning_enabled?: Flag;
  learning_path_type?: "lesson" | "section" | null;
  /**
   * An empty list locks all lessons, while null or a missing list locks none, so the two must not
   * be merged.
   */
  unlocked_content?: UnlockedContent[] | null;
  marketing_event_batch?: MarketingEvent[] | null;
}

interface FeatureAnswer {
  is_certificate_enabled?: Flag;
  /**
   * Null or missing differs from false here: it becomes undefined, which leaves the decision to
   * each course in a bundle.
   */
  is_disscussion_enabled?: Flag;
  gamification_leaderboard_enabled?: Flag;
  is_notes_enabled?: Flag;
  is_reviews_enabled?: Flag;
  is_feedback_enabled?: Flag;
  is_lesson_likes_enabled?: Flag;
  is_batch_member_enabled?: Flag;
  is_achievement_enabled?: Flag;
  no_of_faqs?: number | null;
  no_of_teachers?: number | null;
  leader_board_status?: ProductFeatures["leaderBoardStatus"];
  achievements?: Achievement[] | null;
}

interface SellingAnswer {
  is_free?: Flag;
  /**
   * Only the number 1 allows the individual sale, because sellingOf compares strictly.
   */
  sell_individual?: number | null;
  in_app_purchases?: { product_id?: string | null } | null;
  next_payment_date?: PlatformTime | null;
  renew_pricing_plan?: ({ id?: number } & Record<string, unknown>) | null;
  allow_renew_plan?: Flag;
  selected_pricing_plan?: { checkout_settings?: { consent_page_id?: number | null } | null } | null;
  user_consent?: { id?: number; esign_status?: unknown } | null;
  esign_status?: unknown;
}

/**
 * The is_bought of PlayTimeAnswer is left out so that the declaration in AccessAnswer applies. An
 * interface can't extend two types that declare the same property differently.
 */
export interface ProductAnswer
  extends Omit<PlayTimeAnswer, "is_bought">,
    AccessAnswer,
    SyllabusAnswer,
    FeatureAnswer,
    SellingAnswer {
  id: number;
  course_type: CourseType;
  school_id?: number | null;
  resource_school_id?: number | null;
  resource_course_id?: number | null;
  title: string;
  seo_title: string;
  seo_page_title?: string | null;
  seo_description?: string | null;
  description?: string | null;
  short_description?: string | null;
  image_url?: string | null;
  promo_url?: string | null;
  rating?: number | null;
  status: CourseStatus;
  signup_type?: number | null;
  new_course_access_type?: number | null;
  sell_on_device?: number | null;
  supported_browsers_bin_int_value?: number | null;
  download_supported_devices_bin_int_value?: number | null;
  start_time?: PlatformTime | null;
  end_time?: PlatformTime | null;
  /**
   * Scheduled releases are measured against this time. Without it, setDripData falls back to
   * timeAtSchool.
   */
  current_time?: PlatformTime;
  course_events?: { title: string; description: string }[] | null;
  bookmark?: { id?: number } | null;
  content_signed_url?: string | null;
  download_signed_url?: string | null;
  live_signed_url?: string | null;
  url_token?: string | null;
  enc_key?: string | null;
  bundles?: { id: number }[] | null;
  telegram_invite_link?: string | null;
  user_course_id?: number | null;
  access_bundle_id?: number | null;
}
