/*
 * Opens a stored file by its MIME type, and logs and shows a failure to the learner instead of
 * passing it on to the caller.
 */
import { getMimeType } from "@/core/utils";
import { I18n } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { files } from "@/platform/files";

const tellFailure = (path: string) =>
  alerts.alert(
    I18n.t("error_checking_permissions"),
    `${I18n.t("Error_while_opening_documents")}:${path}`,
    [{ text: I18n.t("OK") }],
    { cancelable: true },
  );

/** Opens a stored file in the phone's app for its type. */
export async function openDocuments(path?: string | null): Promise<void> {
  if (!path) return;
  try {
    const type = getMimeType(path);
    // Throwing here leads an unknown type into the same log entry and alert as a failed opening.
    if (!type) throw new Error("unknown type");
    await files.open(path, type);
  } catch (error) {
    console.log("openDocuments", path, String(error));
    tellFailure(path);
  }
}
