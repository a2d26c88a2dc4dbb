/*
 * Swaps the bottom bar of a document post according to the state of its download: progress with a
 * cancel button, a failure with a retry button, or the usual post bar with a download or open
 * button. `useStoredFile` supplies the state, the progress and the actions. Two local flags add
 * what that state doesn't tell: whether the learner cancelled, and whether the download was
 * started from this bar. Both are set before the file action is called.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { storageType } from "@/core/constants";
import { attachmentDownloadingState as states } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { useStoredFile } from "@/product";
import { ActionBar } from "@/ui-mobile/action-bar";
import { StatusIcon } from "@/ui-mobile/icons";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { PostScreen } from "../PostDetailsContent";
import { PostBar } from "./PostBar";

function Progress({ fraction, onCancel }: { fraction: number; onCancel: () => void }) {
  const { t } = useTranslation("newsfeed");
  const colors = useKittenTheme();
  // Expects a fraction from 0 to 1. For example, 0.456 gives 45.6, rounded to 46, which serves as
  // both the width of the bar and the number in the text.
  const percentage = Math.round(fraction * 100);
  return (
    <View>
      <View style={[styles.track, { backgroundColor: colors["background-basic-color-2"] }]}>
        <View
          style={[styles.track, { width: `${percentage}%`, backgroundColor: colors["color-primary-500"] }]}
        />
      </View>
      <ActionBar
        column="text"
        accessoryLeft={() => <Text category="s1">{t("downloaded", { percentage })}</Text>}
        accessoryRight={() => (
          <Button appearance="ghost" status="basic" size="small" onPress={onCancel}>
            {t("account:cancel").toUpperCase()}
          </Button>
        )}
      />
    </View>
  );
}

function Failure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation("newsfeed");
  const colors = useKittenTheme();
  return (
    <ActionBar
      column="text"
      style={{ borderTopWidth: 1, borderTopColor: colors["border-basic-color-2"] }}
      accessoryLeft={() => (
        <View style={styles.failure}>
          <StatusIcon
            name={iconConstants.closeCircle}
            color={colors["color-danger-500"]}
            style={styles.icon}
          />
          <Text category="s1">{t("downloadFailed")}</Text>
        </View>
      )}
      accessoryRight={() => (
        <Button size="small" onPress={onRetry}>
          {t("player:retry").toUpperCase()}
        </Button>
      )}
    />
  );
}

/** Action bar of a post with a document, with a button that downloads and opens the document. */
export function ResourceDetailsActionBar(screen: PostScreen) {
  const { t } = useTranslation("newsfeed");
  const [showSnackbar] = useSnackbar();
  const { currentFeedDetailedData: post } = screen.data.feedsBundleData;
  // The hook has to run even without a post, hence the fallback folder 0. In that case the address
  // is undefined and the download button is disabled.
  const file = useStoredFile({
    address: post?.publishedContent,
    kind: storageType.STORAGE_TYPE_RESOURCE,
    folder: post?.id ?? 0,
    baseDir: screen.data.schoolAndUserData.userSelectedDownloadDir,
  });
  // Hides the progress and failure bars as soon as the learner cancels, without waiting for
  // `state` to change.
  const [isCancelled, setCancelled] = useState(false);
  // Tells a download started here from a file that was already stored, so that merely opening the
  // page of a downloaded document doesn't announce a success.
  const [isFetched, setFetched] = useState(false);
  const { state, cancel } = file;
  // biome-ignore lint/correctness/useExhaustiveDependencies: shown once for each download
  useEffect(() => {
    if (isFetched && state === states.DOWNLOADED) showSnackbar(t("downloadSuccess"));
  }, [isFetched, state]);
  // Used for the first download and for a retry. Clearing `isCancelled` matters after an earlier
  // cancellation, since the progress bar would otherwise stay hidden.
  const fetchFile = () => {
    setCancelled(false);
    setFetched(true);
    file.use();
  };
  const stop = () => {
    setCancelled(true);
    cancel();
  };
  // A queued download counts as running, so the progress bar appears before any data has arrived.
  const isRunning = state === states.IN_QUEUE || state === states.IN_PROGRESS;
  // After a cancellation, a state that is still IN_PROGRESS falls through to the post bar, where
  // `isRunning` keeps the button disabled until the state changes.
  if (isRunning && !isCancelled) return <Progress fraction={file.progress} onCancel={stop} />;
  // A FAILED state that follows a cancellation isn't reported as a failure; the post bar with its
  // download button returns instead.
  if (state === states.FAILED && !isCancelled) return <Failure onRetry={fetchFile} />;
  // For a stored file the button calls `file.use` directly and leaves the flags alone, so opening
  // it shows no message. Otherwise it goes through `fetchFile`.
  const isThere = state === states.DOWNLOADED;
  return (
    <PostBar {...screen} height={7}>
      <Button
        size="small"
        appearance={isThere ? "outline" : "filled"}
        disabled={isRunning || !post?.publishedContent}
        onPress={isThere ? file.use : fetchFile}
      >
        {t(isThere ? "player:open" : "download").toUpperCase()}
      </Button>
    </PostBar>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 4 },
  failure: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 24, height: 24 },
});
