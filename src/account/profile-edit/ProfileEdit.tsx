import { useState } from "react";
import { useTranslation } from "@/i18n";
import { useNewSignIn } from "@/ui-mobile/calls";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { FormPage, SendButton } from "../FormPage";
import { PhotoChoice } from "./PhotoChoice";
import { ProfileFields } from "./ProfileFields";
import { usePhotoUpload } from "./usePhotoUpload";
import { useProfileForm } from "./useProfileForm";
import { useProfileSaves } from "./useProfileSaves";

/**
 * A new photo is saved as soon as it has been uploaded. All other changes are saved when the learner presses the
 * form's button.
 */
function useProfile() {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const save = useProfileSaves();
  const [photoRefusal, setPhotoRefusal] = useState("");
  useNewSignIn(() => setPhotoRefusal(""));
  const upload = usePhotoUpload(async (photo) => {
    setPhotoRefusal("");
    const refusal = await save({ photo });
    if (refusal) setPhotoRefusal(refusal.message || t("crashError"));
    else showSnackbar(t("dataSaved"));
  });
  // The uploaded photo is sent again, because the first request to save it may have failed.
  const form = useProfileForm((changes) => {
    setPhotoRefusal("");
    return save({ photo: upload.address || undefined, ...changes });
  });
  return { upload, form, refusal: form.refusal || photoRefusal };
}

export function ProfileEdit() {
  const { t } = useTranslation("account");
  const { upload, form, refusal } = useProfile();
  return (
    <FormPage title={t("editProfile")}>
      <PhotoChoice upload={upload} />
      <ProfileFields key={form.savedTimes} form={form} />
      {refusal ? (
        <Text role="alert" status="error">
          {refusal}
        </Text>
      ) : null}
      <SendButton text={t("save")} isSending={form.isSending} onPress={form.saveAll} />
    </FormPage>
  );
}
