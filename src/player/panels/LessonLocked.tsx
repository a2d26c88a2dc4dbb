import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { Loading } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { PanelFrame } from "./PanelFrame";

interface LessonLockedProps {
  title: string;
  goBack: () => unknown;
  /** True while the app waits for the server to tell whether the lesson is unlocked. */
  isAsking: boolean;
  /** Asks the server again whether the lesson is unlocked. Only set if the first request has failed. */
  askAgain?: () => void;
  goToPreviousLesson: () => void;
}

/** Shown instead of a locked lesson, which opens only after the learner has completed the previous lesson. */
export function LessonLocked(props: LessonLockedProps) {
  const { title, goBack, isAsking, askAgain, goToPreviousLesson } = props;
  const { t } = useTranslation("product");
  if (isAsking)
    return (
      <PanelFrame title={title} goBack={goBack}>
        <Loading />
      </PanelFrame>
    );
  if (askAgain)
    return (
      <PanelFrame title={title} goBack={goBack}>
        <Text category="label" style={{ textAlign: "center" }}>
          {t("lessonUnchecked")}
        </Text>
        <Button size="small" onPress={askAgain}>
          {t("common:tryAgain")}
        </Button>
      </PanelFrame>
    );
  return (
    <PanelFrame title={title} goBack={goBack}>
      <StatusIcon name={iconConstants.lock} status="accent" />
      <Text category="label">{t("lessonLocked")}</Text>
      <Text category="c1" style={{ textAlign: "center" }}>
        {t("checkPreviousLessonMessage")}
      </Text>
      <Button appearance="ghost" status="primary" size="small" onPress={goToPreviousLesson}>
        {t("goToPrevLesson").toUpperCase()}
      </Button>
    </PanelFrame>
  );
}
