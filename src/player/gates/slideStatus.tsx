import type { ComponentType } from "react";
import { iconConstants } from "@/assets";
import { useStore } from "@/core/store";
import { formatDate } from "@/core/utils";
import type { Lesson } from "@/courses";
import { I18n } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { type SlideProps, useSlideNotice } from "../core";
import { PanelBody, PanelLine } from "../panels";

const say = (key: string) => I18n.t(key as never) as string;

const Scheduled = ({ unlocksAt }: Pick<Lesson, "unlocksAt">) => (
  <>
    <PanelLine category="h6">{say("lessonScheduledOn")}</PanelLine>
    <PanelLine category="h6">{unlocksAt?.releaseDate}</PanelLine>
    <PanelLine category="h6">{say("lessonWillOpenOn")}</PanelLine>
    <PanelLine>
      {formatDate(unlocksAt?.lessonReleaseDateInMiliSeconds ?? 0, "MMM DD, YYYY [at] hh:mm A")}
    </PanelLine>
  </>
);

const Recording = () => (
  <>
    <StatusIcon name={iconConstants.film} status="accent" />
    <PanelLine category="h6">{say("liveCompleted")}</PanelLine>
    <PanelLine category="label">{say("liveNotify")}</PanelLine>
  </>
);

/** Shows a notice instead of a slide that can't be played. */
export function connectSlideStatus<Props extends SlideProps>(Player: ComponentType<Props>) {
  function AllowedSlide(props: Props) {
    const { currentLessonDetails } = useStore("selectCurrentLessonDetails");
    const notice = useSlideNotice(props.data, props.params);
    if (!notice) return <Player {...props} />;
    return (
      <PanelBody>
        {notice === "scheduled" && <Scheduled unlocksAt={currentLessonDetails?.unlocksAt ?? null} />}
        {notice === "recording" && <Recording />}
        {typeof notice === "object" && <PanelLine category="h6">{say(notice.text)}</PanelLine>}
      </PanelBody>
    );
  }
  return AllowedSlide;
}
