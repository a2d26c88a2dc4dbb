/*
 * Gives types to the JSON of the server before it becomes the models of the app. TestInfoAnswer,
 * AttemptAnswer, QuestionsAnswer and SolutionsAnswer are whole responses, which the reducer passes
 * to its steps, and the smaller types are nested in them. The functions TestInfo, UserQuizInfo and
 * Question rename the fields and fill in defaults. The types exist only at compile time, so
 * nothing here checks a response.
 */
import type { PlainRecord } from "@/core/utils";

// Responses of the school's server about tests. Any field can be missing.

export interface QuizAnswer {
  id?: number;
  /**
   * If this is missing, TestInfo uses the quiz's own id.
   */
  resource_quiz_id?: number;
  show_mock_templates?: boolean;
  instruction?: string;
  title?: string;
  course_id?: number;
  option_label?: number;
  is_section_duration?: boolean | number;
  /**
   * TestInfo turns this into a boolean, so 0 and a missing field both turn pausing off.
   */
  is_pause_enabled?: boolean | number;
  show_calculator?: number;
  /** Time limit in minutes. */
  duration?: number;
  is_random_quiz?: number;
  /**
   * Together with end_time, this limits when the test can be taken. If either is missing, there is
   * no such limit.
   */
  start_time?: string;
  end_time?: string;
  status?: number;
  qcount?: number;
  test_type?: number;
  show_qmarks?: boolean | number;
  mode?: number;
  /**
   * JSON text. Anything but a valid JSON object is read as null.
   */
  quiz_config?: string | null;
  updated_at?: unknown;
  section_selection?: unknown;
}

export interface ProductAnswer {
  id?: number;
  is_free?: boolean;
  course_type?: number;
}

export interface UserQuizAnswer {
  id?: number;
  attempt?: number;
  is_quiz_paused?: boolean | number;
  retakes?: number;
  status?: number;
  start_time?: string;
  /** The response to a submission contains this field instead of `start_time`. */
  quiz_start_time?: string;
  random_set_id?: number;
  submitted_time?: string;
  quiz_section_id?: number;
  submitted_sections?: string | null;
  /** JSON with the saved answers by question id. */
  answers?: string | null;
}

export interface SectionAnswer extends PlainRecord {
  id: number;
  position?: number;
  section_rules?: PlainRecord[] | null;
}

export interface QuestionAnswer extends PlainRecord {
  id: number;
  /**
   * Null and a missing id both become group 0, which means no group.
   */
  question_group_id?: number | null;
  instruction?: string | null;
  /**
   * Used only if the group has no instruction. If this list isn't empty, the single instruction
   * field above is ignored.
   */
  instructions?: PlainRecord[] | null;
  position?: number;
  quiz_section_id?: number;
  qtype?: number;
  level?: number;
  pmark?: string | number;
  nmark?: string | number;
  multi_answer?: boolean | number;
  partial_marking_enabled?: boolean | number;
  qtag?: string;
  duration?: number;
  qtext?: string;
  languages?: unknown;
  no_of_corrects?: number;
  no_of_incorrects?: number;
  no_of_unattempts?: number;
  /**
   * Total for all learners who answered, from which the average per learner is calculated.
   */
  time_taken?: number;
  choices?: string | null;
  choice_labels?: string | null;
  ans_description?: string;
  ans_description_lesson?: string | null;
  /**
   * The format depends on qtype, such as "2" for the index of a choice or "1_2" for a numeric
   * range.
   */
  answer?: unknown;
  version_updated_at?: unknown;
}

export interface GroupAnswer extends PlainRecord {
  id: number;
  instruction?: string | null;
}

interface UserCourseAnswer {
  activation_type?: number;
  exam_date?: string;
}

export interface TestInfoAnswer {
  quiz: QuizAnswer;
  user_quiz?: UserQuizAnswer | null;
  user_quizzes?: UserQuizAnswer[] | null;
  url_token?: string;
  sections?: SectionAnswer[] | null;
  product?: ProductAnswer | null;
  course_type?: number;
}

export interface AttemptAnswer {
  user_quiz: UserQuizAnswer;
  user_course?: UserCourseAnswer | null;
  /** Some versions of the school's server send this field here instead of in `user_quiz`. */
  submitted_sections?: string | null;
}

export interface QuestionsAnswer {
  question_groups?: GroupAnswer[] | null;
  questions: QuestionAnswer[];
  question_paper?: string | null;
}

export interface SolutionsAnswer extends QuestionsAnswer {
  quiz: QuizAnswer;
  quiz_sections?: SectionAnswer[] | null;
  url_token?: string;
  user_quiz: UserQuizAnswer;
  user_course?: UserCourseAnswer | null;
  evaluation?: { evaluated_answer_sheet?: string | null } | null;
  product?: ProductAnswer | null;
}
