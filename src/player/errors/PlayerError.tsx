/*
 * Shows the error message with a retry button that is disabled during a countdown, and in most
 * courses a button for reporting the issue. The countdown starts when the component mounts, and
 * new props don't restart it. What a retry or a report does is left to the parent's callbacks.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { encrypted720pVideoDetails, unEncryptedVideo720pDetails } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { navigateBack, useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { topNavBar } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";

export interface PlayerErrorProps {
  courseId?: number;
  message: string;
  onRetry: () => void;
  onReportIssue: () => void;
}

const FIRST_COUNT = 10;
/**
 * Errors in these courses have no report button. The type `unknown[]` lets `includes` accept a
 * missing `courseId`, which doesn't match a defined id, so the button is then shown.
 */
const checks: unknown[] = [unEncryptedVideo720pDetails.courseId, encrypted720pVideoDetails.courseId];

/** Seconds until the retry button is enabled. An immediate retry would usually fail again. */
function useRetryCount(): number {
  const [count, setCount] = useState(FIRST_COUNT);
  useEffect(() => {
    // Kept outside the state, so the effect can run once and still count down.
    let next = FIRST_COUNT;
    const timer = setInterval(() => {
      setCount(next);
      // Compares the value just shown, then lowers it. The ticks show 10, 9 and so on, and the one
      // that shows 0 stops the timer.
      if (next-- <= 0) clearInterval(timer);
    }, 1000);
    // Stops the countdown if the panel is removed early, for example when the learner goes back.
    return () => clearInterval(timer);
  }, []);
  return count;
}

/** Shown instead of a lesson whose media can't be played. */
export function PlayerError({ courseId, message, onRetry, onReportIssue }: PlayerErrorProps) {
  const { t } = useTranslation("player");
  const count = useRetryCount();
  useBackKey(() => {
    navigateBack();
    return true;
  });
  const retry = t("retry").toUpperCase();
  return (
    <Layout level="4" style={{ flex: 1, paddingTop: topNavBar.HEIGHT, paddingHorizontal: 16 }}>
      <View style={{ flex: 1, alignItems: "center", justifyContent: "center", gap: 8 }}>
        <Text category="s1">{t("contentPlayFailed")}</Text>
        <Text category="c1" appearance="hint" numberOfLines={2} style={{ textAlign: "center" }}>
          {message}
        </Text>
        <View style={{ flexDirection: "row", gap: 12 }}>
          <Button size="small" disabled={count > 0} onPress={onRetry}>
            {count > 0 ? `${retry} (${count})` : retry}
          </Button>
          {!checks.includes(courseId) && (
            <Button size="small" appearance="outline" onPress={onReportIssue}>
              {t("troubleShoot.troubleshoot").toUpperCase()}
            </Button>
          )}
        </View>
      </View>
    </Layout>
  );
}
