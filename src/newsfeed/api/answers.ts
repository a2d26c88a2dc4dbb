/*
 * Declares the shapes in which the newsfeed endpoints answer, with the underscored names that the
 * server uses. The request functions pass them as type arguments, which checks nothing at run
 * time. The converters for posts and contents then turn them into the models of the store bundles.
 * Many fields are optional or nullable, and those converters decide what replaces a missing value.
 */
import type { PlainRecord } from "@/core/utils";

// Responses of the server's API for posts.

export interface PostAnswer {
  id: number;
  title?: string;
  slug?: string;
  meta_title?: string | null;
  summary?: string | null;
  featured_image?: string | null;
  cover_video?: string | null;
  /**
   * Text with escape sequences, or for a document post a JSON string that `getPdfUrl` parses.
   */
  published_content?: string | null;
  published_at?: string;
  created_at?: string;
  post_type_id?: number;
  content_type?: string;
  content_id?: number;
  /**
   * The converters set an author only if this id is given and `teacher` has at least one field.
   */
  teacher_id?: number | null;
  teacher?: { id?: number; name?: string; profile_photo_file_name?: string | null } | null;
  pinned?: boolean;
  status?: number;
  is_discussion_enabled?: boolean;
  download_count?: number;
  like_count?: number;
  comment_count?: number;
  is_liked?: boolean;
  community?: PlainRecord | null;
}

export interface PageSummary {
  page_number: number;
  total_matched_pages: number;
  total_matched_records: number;
}

export interface PostsAnswer {
  all_posts: PostAnswer[];
  slider_posts?: PostAnswer[] | null;
  /**
   * `id` belongs to the bookmark and `post_id` to the post. Removing a bookmark takes the former.
   */
  bookmarked_posts?: { id: number; post_id: number }[] | null;
  liked_posts?: { id: number; content_id: number }[] | null;
  summary: PageSummary;
}

export interface PostTypeAnswer {
  id: number;
  type_name: string;
  content_type: string;
  icon?: string | null;
  image?: string | null;
  view_type?: string | null;
  belongs_to?: string | null;
  description?: string | null;
}

export interface PostTypesAnswer {
  post_types: PostTypeAnswer[];
  post_counts?: { id: number; status: number; total_posts: number }[] | null;
  post_type_positions?: number[] | null;
}

export interface QuizAttemptAnswer {
  accuracy?: number;
  answered?: number;
  attempt?: number;
  correct?: number;
  evaluation_status?: number;
  id?: number;
  is_quiz_paused?: boolean;
  /**
   * Any number above 0 makes `toAttempt` mark the attempt as waiting for evaluation.
   */
  qn_eval_pending?: number;
  random_set_id?: number | null;
  retakes?: number;
  /**
   * Readers have to accept both types, because `toAttempt` also replaces a missing score with the
   * string "0".
   */
  score?: number | string;
  speed?: number | null;
  start_time?: string | null;
  status?: number;
  submitted_time?: string | null;
  time_taken?: number | null;
}

export interface PostQuizAnswer {
  attempt?: number;
  course_id?: number;
  duration?: number;
  end_time?: string | null;
  id?: number;
  lesson_id?: number;
  level?: number;
  marks?: number | string;
  max_retakes?: number | null;
  mode?: number;
  qcount?: number;
  resource_quiz_id?: number;
  result_time?: string | null;
  start_time?: string | null;
  status?: number;
  user_quiz_data?: QuizAttemptAnswer[] | null;
  title?: string | null;
}

export interface ContentAnswer {
  course_id?: number;
  course_is_free?: boolean;
  end_date?: string | null;
  is_bought?: boolean;
  is_enrolled?: boolean;
  signed_url?: string | null;
  url_token?: string | null;
  question?: PlainRecord | null;
  course?: PlainRecord | null;
  /**
   * The converters use only the first quiz and ignore the others.
   */
  quizzes?: PostQuizAnswer[] | null;
  lesson?: PlainRecord | null;
}

export interface PostDetailsAnswer {
  post: PostAnswer;
  post_type?: PostTypeAnswer | null;
  content_details: ContentAnswer;
  category?: { id: number; status?: number; category_name?: string }[] | null;
  tag?: { id: number; tag_type?: number; title?: string }[] | null;
  user_like?: { id: number; content_id: number } | null;
  is_liked?: boolean;
}

export interface BookmarksAnswer {
  /**
   * A record can lack its post. `withPosts` drops such records before they reach a list.
   */
  records: { id: number; post_id: number; notes?: string | null; post?: PostAnswer | null }[];
  summary: PageSummary;
}

/** A bookmark of a post. The server stores it in the learner's notebook. */
export interface BookmarkAnswer {
  /**
   * This id, not the post's, goes into the address of the delete request.
   */
  id: number;
  post_id?: number;
  product_type?: number | string;
}

export interface CategoriesAnswer {
  categories?:
    | { id: number; category_name?: string | null; post_count: number; category_img_src?: string | null }[]
    | null;
}
