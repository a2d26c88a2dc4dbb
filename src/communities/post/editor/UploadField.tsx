/*
 * Draws a row in which one file can be attached, changed or removed, with a progress bar while an
 * upload runs. The button, or whatever the caller renders through `children`, opens the chooser.
 * The chosen source is kept until the chooser has vanished and then goes to `useMediaUpload`,
 * which reports the new URL through `onChange`. The field keeps no URL itself, so the caller has
 * to pass the changed one back in.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { FileChooseTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { ProgressBar } from "@/ui-mobile/loading";
import { FileChooser } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { useMediaUpload } from "./useMediaUpload";

interface UploadFieldProps {
  url: string | null;
  /** Id of the post, or 0 for a new one. */
  postId: number;
  /**
   * Receives the new URL after a successful upload, and null when the file is removed.
   */
  onChange: (url: string | null) => void;
  /**
   * Also called with false once after the first drawing, because the effect runs on mounting.
   */
  onRunning: (isRunning: boolean) => void;
  /** Label of the button while no file is attached. */
  addText: string;
  /** Renders content beside the file name. `open` shows the file chooser. */
  children?: (open: () => void) => ReactNode;
}

const LIMIT = 5;

export function UploadField({ url, postId, onChange, onRunning, addText, children }: UploadFieldProps) {
  const { t } = useTranslation("common");
  const [isChooserOpen, setChooserOpen] = useState(false);
  // A ref, as nothing drawn depends on the choice and the callback below has to read the latest
  // value.
  const chosen = useRef<FileChooseTypes>(undefined);
  const { fraction, isRunning, start } = useMediaUpload(postId, onChange);
  // biome-ignore lint/correctness/useExhaustiveDependencies: called only when an upload starts or ends
  useEffect(() => onRunning(isRunning), [isRunning]);
  const open = () => setChooserOpen(true);
  return (
    <View style={styles.field}>
      {children?.(open)}
      <View style={styles.column}>
        {isRunning ? (
          <ProgressBar name={t("loadingMessages.uploading")} percentage={fraction * 100} />
        ) : (
          <Text category="c1" numberOfLines={1}>
            {url
              ? url.slice(url.lastIndexOf("/") + 1)
              : t("community:maximumPermittedFileSize", { sizeInMB: LIMIT })}
          </Text>
        )}
        <View style={styles.row}>
          <Button appearance="outline" size="small" disabled={isRunning} onPress={open}>
            {(url ? t("change") : addText).toUpperCase()}
          </Button>
          {url && !isRunning ? (
            <Button appearance="ghost" status="error" size="small" onPress={() => onChange(null)}>
              {t("remove").toUpperCase()}
            </Button>
          ) : null}
        </View>
      </View>
      <FileChooser
        shouldShowFileChooser={isChooserOpen}
        onFileChooseModeSelected={(source) => {
          chosen.current = source;
          setChooserOpen(false);
        }}
        onFileChooserClose={() => setChooserOpen(false)}
        onModalCompletelyHidden={() => {
          const source = chosen.current;
          // Cleared before the upload starts. If the chooser is later closed without a choice,
          // undefined is found here and nothing is uploaded again.
          chosen.current = undefined;
          if (source !== undefined) void start(source);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", alignItems: "center", gap: 12 },
  column: { flex: 1, gap: 8 },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
