/** An entry of the learner's notebook: a note or a bookmark. */
export interface NoteBookData {
  noteBookId: number;
  /** 0 for a note, 1 for a bookmark. */
  noteBookType: number;
  /** What the entry refers to: 0 is a lesson, 1 a test question, 2 an article, 4 a product. */
  productType: number;
  courseId: number | null;
  sectionId: number | null;
  lessonId: number | null;
  /** Type of the lesson that the entry belongs to. */
  contentType: number | null;
  createdAt: string;
  notesText: string | null;
  notesTag: string | null;
  notesTitle: string | null;
  /** Link to the note's position in the lesson. `srcName`, `slideNumber` and `timeStamp` are parsed from it. */
  lessonLink: string | null;
  srcName: string | null;
  slideNumber: number;
  timeStamp: number;
  quizId: number | null;
  questionId: number | null;
  quizSectionName: string;
}

/** Request body of a new note or bookmark. */
export interface NewNoteBook {
  course_id: number;
  lesson_id?: number;
  section_id?: number;
  note_type: number;
  product_type: number;
  content_type?: number;
  link?: string;
  tag?: string;
  notes?: string | null;
  quiz_id?: number;
  question_id?: number;
  quiz_section_id?: number;
  slide_number?: number;
}

/** The learner's favourite products. */
export interface FavouriteData {
  /** Ids of the favourites by product id. They are needed to delete a favourite. */
  favouriteIdList: Record<number, number>;
  favouriteIds: number[];
  /** Products by favourite id, as the server sent them. */
  favoritesItemData?: Record<number, Record<string, unknown>>;
  summary: { pageNumber?: number; totalMatchedPages?: number; totalMatchedRecords?: number };
}

/** The learner's own like of a question or a reply. All fields are 0 if the learner hasn't given a like. */
export interface LikeStats {
  contentId: number;
  /** Id of the like, needed to delete it. */
  id: number;
  userId: number;
}

interface DiscussionEntry {
  attachmentUrl: string | null;
  createdAt: string;
  likeCount: number;
  studentLike: LikeStats;
  isLiked: boolean;
  userInfo: {
    userId?: number;
    userName?: string;
    userRole?: number;
    profilePhotoUrl?: string | null;
  };
}

export interface CommentDetails extends DiscussionEntry {
  commentId: number;
  discussionId: number;
  replyText: string;
}

export interface Comments {
  commentDetails: Record<number, CommentDetails>;
  /** Ids of the replies in display order. */
  commentIds: number[];
}

/** A question with its replies. */
export interface DiscussionDetails extends DiscussionEntry {
  comments: Comments;
  courseId: number | null;
  lessonId: number | null;
  postId: number | null;
  /** Where in the lesson the question was asked. */
  lessonLink: string | null;
  discussionId: number;
  discussionText: string;
  discussionTag: string | null;
  discussionTitle: string | null;
  productTitle: string | null;
  communitySlug?: string | null;
  communityId?: number | null;
}

/** The questions of a lesson, a course or a post. */
export interface Discussiondata {
  discussionDetails: Record<number, DiscussionDetails>;
  /** Ids of the questions in display order. */
  discussionIds: number[];
  currentPage: number;
  totalPages: number;
  enrollmentType: number;
}
