import { useState } from "react";
import { iconConstants } from "@/assets";
import type { DripData } from "@/courses";
import { useTranslation } from "@/i18n";
import { Button } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { CountDownToLive } from "@/ui-mobile/product-page";
import { Text } from "@/ui-mobile/text";
import { PanelFrame } from "./PanelFrame";

/** A phone whose clock is further behind should be set right first. */
const PHONE_AND_SERVER_TIME_OFFSET = 60_000;

export interface ContentDrippingProps {
  data: DripData;
  /** The server's clock less the phone's, in milliseconds. */
  timeOffset: number;
  title: string;
  goBack: () => unknown;
  /** Has the course fetched again. */
  clearCache: () => unknown;
}

/** When the phone's own clock shows the moment at which the server lets a lesson go. */
export const releaseOnPhone = (release: number, timeOffset: number) => release - timeOffset;

/** Counts down to a lesson that is still held back. */
export function ContentDripping({ data, timeOffset, title, goBack, clearCache }: ContentDrippingProps) {
  const { t } = useTranslation("player");
  const { t: tCommon } = useTranslation("common");
  const release = releaseOnPhone(data.lessonReleaseDateInMiliSeconds, timeOffset);
  // The countdown knows whole seconds, and doesn't start for less than one.
  const [isOver, setOver] = useState(() => release - Date.now() < 1000);
  return (
    <PanelFrame title={title} goBack={goBack}>
      {isOver ? (
        <>
          <Text appearance="hint" style={{ textAlign: "center" }}>
            {t(
              timeOffset > PHONE_AND_SERVER_TIME_OFFSET
                ? "contentDripping.timeSyncError"
                : "contentDripping.lessonReleased",
            )}
          </Text>
          <Button size="small" onPress={() => clearCache()}>
            {tCommon("refresh")}
          </Button>
        </>
      ) : (
        <>
          <StatusIcon name={iconConstants.timer} status="accent" />
          <Text category="h6">{t("lessonScheduled")}</Text>
          {/* One that the school's schedule leaves out has no moment to count to. */}
          {!Number.isNaN(release) && (
            <CountDownToLive start={release} includeSeconds timeOver={() => setOver(true)} />
          )}
        </>
      )}
    </PanelFrame>
  );
}
