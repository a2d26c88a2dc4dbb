import type { ComponentType, ReactNode } from "react";
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { useStore } from "@/core/store";
import { formatDate } from "@/core/utils";
import type { Lesson } from "@/courses";
import { I18n } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { PlayerContainer } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import { type SlideProps, useSlideNotice } from "../core";

const say = (key: string) => I18n.t(key as never) as string;
const Line = ({ children }: { children: ReactNode }) => (
  <Text category="h6" style={{ textAlign: "center", marginVertical: 2, paddingHorizontal: 16 }}>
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
    const { currentLessonDetails } = useStore("selectCurrentLessonDetails");
    const notice = useSlideNotice(props.data, props.params);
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
