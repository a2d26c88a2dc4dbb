import type { ComponentType, ReactNode } from "react";
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { useStore } from "@/core/store";
import { formatDate } from "@/core/utils";
import type { CourseDetails, Lesson } from "@/courses";
import { I18n } from "@/i18n";
import { EsignStatus, lessonsType } from "@/ui-mobile/enums";
import { StatusIcon } from "@/ui-mobile/icons";
import { PlayerContainer } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import { type SlideProps, slideStatus } from "../core";

type Notice = "scheduled" | "recording" | { text: string };

const isRecording = ({ slideState, bookmarkFileName }: SlideProps["data"]) =>
  slideState === slideStatus.UPLOADING_RECORDING && bookmarkFileName?.startsWith("kvoliveRecording");

/** Why a slide can't be played yet, or not on a phone. */
export function noticeFor(
  { data, params }: Pick<SlideProps, "data" | "params">,
  lesson?: Pick<Lesson, "unlocksAt"> | null,
  course?: Pick<CourseDetails, "esignStatus" | "userEsignStatus"> | null,
): Notice | undefined {
  const unlocks = lesson?.unlocksAt;
  if (unlocks && !unlocks.isReleased && unlocks.releaseDate && unlocks.lessonReleaseDateInMiliSeconds)
    return "scheduled";
  if (params.lessonType === lessonsType.CODE) return { text: "code_not_supported_in_mobile" };
  if (params.lessonType === lessonsType.ATTACHMENT_LESSON && params.isFreeCourse)
    return { text: "attachment_not_supported_in_mobile" };
  const mustSign =
    course?.esignStatus === EsignStatus.ESIGN_REQUIRED &&
    course.userEsignStatus !== EsignStatus.ESIGN_SUCCESS;
  if (mustSign) return { text: "pan_verification_required" };
  if (isRecording(data)) return "recording";
  return data.slideState === slideStatus.SLIDE_READY ? undefined : { text: "Lesson_under_construction" };
}

const say = (key: string) => I18n.t(key as never) as string;
const Line = ({ children }: { children: ReactNode }) => (
  <Text category="h6" style={{ textAlign: "center", marginVertical: 2 }}>
    {children}
  </Text>
);

function Scheduled({ unlocksAt }: Pick<Lesson, "unlocksAt">) {
  const time = unlocksAt?.lessonReleaseDateInMiliSeconds ?? 0;
  return (
    <>
      <Line>{say("lessonScheduledOn")}</Line>
      <Line>{unlocksAt?.releaseDate}</Line>
      <Line>{say("lessonWillOpenOn")}</Line>
      <Text>{formatDate(time, "MMM DD, YYYY [at] hh:mm A")}</Text>
    </>
  );
}

const Recording = () => (
  <>
    <StatusIcon name={iconConstants.film} status="accent" />
    <View style={{ height: 8 }} />
    <Line>{say("liveCompleted")}</Line>
    <Text category="label" style={{ textAlign: "center" }}>
      {say("liveNotify")}
    </Text>
  </>
);

/** Holds a slide back that can't be played, and says why. */
export function connectSlideStatus<Props extends SlideProps>(Player: ComponentType<Props>) {
  function AllowedSlide(props: Props) {
    const { currentLessonDetails, currentCourseDetails } = useStore(
      "selectCurrentLessonDetails",
      "selectCurrentCourseDetails",
    );
    const notice = noticeFor(props, currentLessonDetails, currentCourseDetails);
    if (!notice) return <Player {...props} />;
    return (
      <PlayerContainer>
        {notice === "scheduled" && <Scheduled unlocksAt={currentLessonDetails?.unlocksAt ?? null} />}
        {notice === "recording" && <Recording />}
        {typeof notice === "object" && <Line>{say(notice.text)}</Line>}
      </PlayerContainer>
    );
  }
  return AllowedSlide;
}
