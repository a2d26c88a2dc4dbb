/*
 * Draws one attachment as a row with a name and an icon button, and decides by its type whether it
 * is a link or a file. A link goes to openLink from both press targets. A file gets its state,
 * progress and actions from useStoredFile, and that state selects the icon, what the icon does,
 * and whether a progress bar or a divider is drawn below. The parent can cancel a file's download
 * through the ref, which link rows leave unset.
 */
import { type ReactNode, type Ref, useImperativeHandle } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { storageType } from "@/core/constants";
import { ContentType, attachmentDownloadingState as states } from "@/core/enums";
import { isOpenable, openExternal } from "@/core/links";
import { KvoLogger } from "@/core/log";
import { useSingleTap } from "@/ui-mobile/calls";
import { EndIconButton } from "@/ui-mobile/icons";
import { Divider, ProgressBar } from "@/ui-mobile/loading";
import { type StatusInput, Text } from "@/ui-mobile/text";
import { useStoredFile } from "../files/useStoredFile";
import { addressOf } from "./addressOf";

/** An attachment in the format that the school's server uses: a file of the lesson, or a link. */
export interface Attachment {
  /**
   * File name of the attachment. It serves as the label, as the last part of the address and as
   * the name for storing.
   */
  src?: string | null;
  /**
   * Key under which the page keeps the row's handle, so two files of a lesson need different
   * values.
   */
  src_id?: number | string | null;
  src_type?: number | null;
  url?: string | null;
  content_path?: string | null;
}

export interface RowHandle {
  /** Cancels the file's download if it is running. */
  cancelDownload: () => void;
}

interface RowProps {
  attachment: Attachment;
  /**
   * Signed URL of the lesson's files, with "*" in place of the file name. If it is empty, only links and stored files
   * are shown.
   */
  contentSignedUrl: string;
  lessonId: number;
  userSelectedDownloadDir: string | null;
  ref?: Ref<RowHandle>;
}

/**
 * Icon and colour for each download state. FAILED shows the download icon again, because pressing
 * it starts another attempt, and the two running states show a cross, because pressing it cancels.
 */
const icons: Record<number, [name: IconName, status: StatusInput]> = {
  [states.UNKNOWN]: [iconConstants.download, "primary"],
  [states.NOT_DOWNLOADED]: [iconConstants.download, "primary"],
  [states.IN_QUEUE]: [iconConstants.closeCircle, "basic"],
  [states.IN_PROGRESS]: [iconConstants.closeCircle, "basic"],
  [states.DOWNLOADED]: [iconConstants.checkCircle, "success"],
  [states.FAILED]: [iconConstants.download, "error"],
};

interface NamedRowProps {
  name: string;
  icon: [name: IconName, status: StatusInput];
  onPress: () => void;
  onPressIcon: () => void;
  children: ReactNode;
}

/**
 * The name and the icon are separate press targets, so a row can give them different actions. The
 * icon button has no text of its own and takes the name as its accessibility label.
 */
const NamedRow = ({ name, icon, onPress, onPressIcon, children }: NamedRowProps) => (
  <View>
    <View style={styles.row}>
      <Pressable role="button" style={styles.name} onPress={onPress}>
        <Text category="p1">{name}</Text>
      </Pressable>
      <EndIconButton name={icon[0]} status={icon[1]} accessibilityLabel={name} onPress={onPressIcon} />
    </View>
    {children}
  </View>
);

async function openLink(url: string) {
  const isOpen = await openExternal(isOpenable(url) ? url : `https://${url}`);
  if (!isOpen) KvoLogger.info("AttachmentDownloadRow", "openLink()", "Url not supported to open");
}

function LinkRow({ url }: { url: string }) {
  const open = () => void openLink(url);
  return (
    <NamedRow name={url} icon={[iconConstants.paperplane, "basic"]} onPress={open} onPressIcon={open}>
      <Divider variant="full-bleed" />
    </NamedRow>
  );
}

function FileRow({ attachment, contentSignedUrl, lessonId, userSelectedDownloadDir, ref }: RowProps) {
  const name = attachment.src ?? "";
  // The lesson's id is the folder, which keeps files with equal names from different lessons
  // apart.
  const file = useStoredFile({
    address: addressOf(contentSignedUrl, attachment.content_path, name),
    fileName: name,
    kind: storageType.STORAGE_TYPE_LESSON_ATTACHMENTS,
    folder: lessonId,
    baseDir: userSelectedDownloadDir,
  });
  // There is no dependency list, so the handle is rebuilt after every render and cancels through
  // the latest file.cancel instead of an outdated one.
  useImperativeHandle(ref, () => ({ cancelDownload: file.cancel }));
  // The icon cancels a queued or running download and does nothing once the file is stored. In the
  // other states it calls file.use, as a press on the name does in every state.
  const onPressIcon = useSingleTap(() => {
    if (file.state === states.IN_QUEUE || file.state === states.IN_PROGRESS) file.cancel();
    else if (file.state !== states.DOWNLOADED) file.use();
  });
  // Without a signed URL a file that isn't stored can't be fetched, so its row is left out. This
  // return has to stay below the hooks, since React needs the same hooks in each render.
  if (!contentSignedUrl && file.state !== states.DOWNLOADED) return null;
  // The progress is a fraction while the bar takes a percentage, so 0.25 is drawn as 25.
  return (
    <NamedRow name={name} icon={icons[file.state]} onPress={file.use} onPressIcon={onPressIcon}>
      {file.state === states.IN_PROGRESS ? (
        <ProgressBar name={name} percentage={file.progress * 100} />
      ) : (
        <Divider variant="full-bleed" />
      )}
    </NamedRow>
  );
}

/** Downloads a file, or opens the file if it is already stored. A link opens in the browser. */
export function AttachmentDownloadRow(props: RowProps) {
  const { attachment } = props;
  // The choice is made before FileRow is rendered, so useStoredFile never runs for a link.
  if (attachment.src_type === ContentType.ATTACHMENT_TYPE_LINK) return <LinkRow url={attachment.url ?? ""} />;
  return <FileRow {...props} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  name: { flex: 1, paddingVertical: 12 },
});
