/*
 * Decides whether a slide's player may mount or a notice takes its place. `useSlideNotice` makes
 * the decision from the slide and the lesson parameters, and the wrapper only translates the
 * result into panel lines. The release date comes from the current lesson in the app's store, not
 * from the slide's props.
 */
import type { ComponentType } from "react";
import { iconConstants } from "@/assets";
import { useStore } from "@/core/store";
import { formatDate } from "@/core/utils";
import type { Lesson } from "@/courses";
import { I18n } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { type SlideProps, useSlideNotice } from "../core";
import { PanelBody, PanelLine } from "../panels";

/**
 * `unlocksAt` can be null, so each field is read with optional chaining.
 */
const Scheduled = ({ unlocksAt }: Pick<Lesson, "unlocksAt">) => (
  <>
    <PanelLine category="h6">{I18n.t("lessonScheduledOn")}</PanelLine>
    <PanelLine category="h6">{unlocksAt?.releaseDate}</PanelLine>
    <PanelLine category="h6">{I18n.t("lessonWillOpenOn")}</PanelLine>
    <PanelLine>
      {formatDate(unlocksAt?.lessonReleaseDateInMiliSeconds ?? 0, "MMM DD, YYYY [at] hh:mm A")}
    </PanelLine>
  </>
);

const Recording = () => (
  <>
    <StatusIcon name={iconConstants.film} status="accent" />
    <PanelLine category="h6">{I18n.t("liveCompleted")}</PanelLine>
    <PanelLine category="label">{I18n.t("liveNotify")}</PanelLine>
  </>
);

/** Shows a notice instead of a slide that can't be played. */
export function connectSlideStatus<Props extends SlideProps>(Player: ComponentType<Props>) {
  function AllowedSlide(props: Props) {
    const { currentLessonDetails } = useStore("selectCurrentLessonDetails");
    // A notice is either one of the words "scheduled" and "recording" or an object whose `text` is
    // a translation key.
    const notice = useSlideNotice(props.data, props.params);
    // Both hooks have to run before this return, so that their order stays the same when a notice
    // appears or disappears.
    if (!notice) return <Player {...props} />;
    return (
      <PanelBody>
        {notice === "scheduled" && <Scheduled unlocksAt={currentLessonDetails?.unlocksAt ?? null} />}
        {notice === "recording" && <Recording />}
        {typeof notice === "object" && <PanelLine category="h6">{I18n.t(notice.text)}</PanelLine>}
      </PanelBody>
    );
  }
  return AllowedSlide;
}
