import { useState } from "react";
import { iconConstants } from "@/assets";
import { timeAtSchool } from "@/core/utils";
import type { DripData } from "@/courses";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { CountDownToLive } from "@/ui-mobile/product-page";
import { Button, Text } from "@/ui-mobile/text";
import { PanelFrame } from "./PanelFrame";

export interface ContentDrippingProps {
  data: DripData;
  title: string;
  goBack: () => unknown;
  /** Clears the cache, so that the course is fetched again. */
  clearCache: () => unknown;
}

/** Countdown to the release of a lesson. */
export function ContentDripping({ data, title, goBack, clearCache }: ContentDrippingProps) {
  const { t } = useTranslation("player");
  const { t: tCommon } = useTranslation("common");
  const release = data.lessonReleaseDateInMiliSeconds;
  // The countdown works with whole seconds, so it can't start if less than one second is left.
  const [isOver, setOver] = useState(() => release - timeAtSchool() < 1000);
  return (
    <PanelFrame title={title} goBack={goBack}>
      {isOver ? (
        <>
          <Text appearance="hint" style={{ textAlign: "center" }}>
            {t("contentDripping.lessonReleased")}
          </Text>
          <Button size="small" onPress={() => clearCache()}>
            {tCommon("refresh")}
          </Button>
        </>
      ) : (
        <>
          <StatusIcon name={iconConstants.timer} status="accent" />
          <Text category="h6">{t("lessonScheduled")}</Text>
          {/* If the school hasn't scheduled the lesson, there is no time to count down to. */}
          {!Number.isNaN(release) && (
            <CountDownToLive start={release} includeSeconds timeOver={() => setOver(true)} />
          )}
        </>
      )}
    </PanelFrame>
  );
}
