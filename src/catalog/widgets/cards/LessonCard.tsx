/*
 * Shows an embedded lesson as a large or a small card, depending on the component that the
 * template sets for `entity`. Both cards open the lesson on a press and share the same like
 * request. They differ in how the heart gets its state: the large card takes it from the lesson,
 * the small one from the flag of `useShownFlag`.
 */
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { type SendChange, useShownFlag } from "@/ui-mobile/calls";
import { TitleCard } from "@/ui-mobile/post-cards";
import { CardTypes, useEntityOf, useKittenTheme } from "@/ui-mobile/theme";
import { authorLine } from "./authorLine";
import { MiniTitleCard } from "./MiniTitleCard";

export interface LessonCardProps {
  lessonDetails: {
    lessonTitle: string;
    lessonThumbnailSrc?: string | null;
    /** The id of the learner's like. Null or missing if the learner doesn't like the lesson. */
    likeId?: number | null;
    likeCount?: number;
  };
  courseAuthor?: { authorsData?: readonly { authorName: string }[] };
  entity?: string;
  showLikeButton?: boolean;
  /** `likeLesson` and `unlikeLesson` resolve to true if the server accepted the change. */
  likeLesson: SendChange;
  unlikeLesson: SendChange;
  navigateToEmbedLessonPlayer: () => unknown;
}

const TITLE_CARD_WIDTH = 312;

/** A lesson that is embedded in a post. */
export function LessonCard(props: LessonCardProps) {
  const { lessonDetails: lesson, courseAuthor, entity = "", showLikeButton = false } = props;
  const { t } = useTranslation("newsfeed");
  const colors = useKittenTheme();
  const { component } = useEntityOf(entity);
  // Chooses the request by the `likeId` in the props, not by the shown flag. A lesson with an id
  // is unliked, and one with null or no id is liked.
  const turn = () => (lesson.likeId ? props.unlikeLesson() : props.likeLesson());
  const [isLiked, flip] = useShownFlag(Boolean(lesson.likeId));
  // Calls the handler without arguments, so it doesn't receive the press event.
  const open = () => props.navigateToEmbedLessonPlayer();
  const authors = authorLine(courseAuthor?.authorsData);
  // A count of 0 becomes undefined, so the small card shows the word for "like" instead of a zero.
  const count = lesson.likeCount ? String(lesson.likeCount) : undefined;
  if (component === CardTypes.titleCard)
    return (
      <TitleCard
        isElevated
        showHeader={false}
        bodyMediaWidth={TITLE_CARD_WIDTH}
        cardImage={lesson.lessonThumbnailSrc}
        bodyTitle={lesson.lessonTitle}
        bodyDescription={authors}
        showActionbar={showLikeButton}
        showLike={showLikeButton}
        showShareButton={false}
        showBookmark={false}
        isLiked={Boolean(lesson.likeId)}
        likeCount={count}
        onHandleLike={turn}
        onHandleCard={open}
      />
    );
  // With 12 likes, the visible text is just "12", which says little when read aloud, so the label
  // puts the translated word in front of it.
  const like = {
    icon: isLiked ? iconConstants.heartFill : iconConstants.heart,
    iconColor: colors[isLiked ? "text-primary-color" : "text-basic-color"],
    text: count ?? t("like"),
    label: count ? `${t("like")} ${count}` : t("like"),
    // Passes the request to `flip` rather than calling it here, so the shown flag and the request
    // are handled together.
    onClick: () => flip(turn),
  };
  return (
    <MiniTitleCard
      body={{ title: lesson.lessonTitle, subtitle: authors, image: lesson.lessonThumbnailSrc }}
      actionLeft={showLikeButton ? like : undefined}
      onClick={open}
    />
  );
}
