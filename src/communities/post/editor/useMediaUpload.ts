import { useState } from "react";
import { uploadErrors, uploadTypes } from "@/core/constants";
import { type FileChooseTypes, userRole } from "@/core/enums";
import { type AppStore, useAppStore } from "@/core/store";
import { uploadChosenFile } from "@/core/upload";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";

/**
 * Returns the token that uploads need. The page requests the token when it opens. If that request has failed, this
 * function requests the token again.
 */
async function getToken(app: AppStore): Promise<string | undefined> {
  const { id } = app.selectCurrentCommunityDetails() ?? {};
  if (id && !app.selectCommunityUrlToken())
    await app.doFetchCommunityUrlToken(id, Number(app.selectUserRoleType()) || userRole.STUDENT);
  return app.selectCommunityUrlToken();
}

/** Uploads a file to the community's storage. `onDone` receives the URL of the uploaded file. */
export function useMediaUpload(postId: number, onDone: (url: string) => void) {
  const app = useAppStore();
  const { t } = useTranslation("common");
  const [showSnackbar] = useSnackbar();
  const [fraction, setFraction] = useState(0);
  const [isRunning, setRunning] = useState(false);
  const end = () => {
    setRunning(false);
    setFraction(0);
  };
  const start = async (source: FileChooseTypes) =>
    uploadChosenFile({
      uploadToken: await getToken(app),
      extra: { post_id: postId || Date.now() },
      authToken: app.selectSharedAuthToken(),
      chooseType: source,
      uploadType: uploadTypes.COMMUNITY_AATTACHMENTS_UPLOAD,
      onFileChosen: () => setRunning(true),
      onSuccess: (url) => {
        end();
        onDone(url);
      },
      onError: (code) => {
        end();
        const isTooLarge = code === uploadErrors.FILE_SIZE_TOO_HIGH;
        showSnackbar(t(isTooLarge ? "errorHead.fileSizeTooHigh" : "uploadState.uploadFailed"));
      },
      onProgress: setFraction,
    });
  return { fraction, isRunning, start };
}
