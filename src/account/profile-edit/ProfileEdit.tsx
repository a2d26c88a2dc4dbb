import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { navigateBack, useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Loading } from "@/ui-mobile/loading";
import { useSnackbar } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { PhotoChoice } from "./PhotoChoice";
import { ProfileFields } from "./ProfileFields";
import { usePhotoUpload } from "./usePhotoUpload";
import { useProfileForm } from "./useProfileForm";
import { useProfileSaves } from "./useProfileSaves";

const Busy = () => <Loading size="tiny" status="control" />;

/** A new photo is saved as soon as it is uploaded; everything else with the button. */
function useProfile() {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const save = useProfileSaves();
  const [photoRefusal, setPhotoRefusal] = useState("");
  const upload = usePhotoUpload(async (photo) => {
    setPhotoRefusal("");
    const refusal = await save({ photo });
    if (refusal) setPhotoRefusal(refusal.message || t("crashError"));
    else showSnackbar(t("dataSaved"));
  });
  // A photo whose own save has failed goes along.
  const form = useProfileForm((changes) => {
    setPhotoRefusal("");
    return save({ photo: upload.address || undefined, ...changes });
  });
  return { upload, form, refusal: form.refusal || photoRefusal };
}

export function ProfileEdit() {
  const { t } = useTranslation("account");
  const { upload, form, refusal } = useProfile();
  const leave = () => {
    if (!form.isSending) navigateBack();
    return true;
  };
  useBackKey(leave);
  return (
    <Layout level="4" style={styles.page}>
      <KeyboardFrame>
        <TopNavBar title={t("editProfile")} navigationAction={leave} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          <PhotoChoice upload={upload} />
          <ProfileFields key={form.savedTimes} form={form} />
          {refusal ? (
            <Text role="alert" status="error">
              {refusal}
            </Text>
          ) : null}
          <Button
            size="large"
            text={t("save")}
            disabled={form.isSending}
            accessoryRight={form.isSending ? Busy : undefined}
            onPress={form.saveAll}
          />
        </ScrollView>
      </KeyboardFrame>
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, body: { padding: 16, gap: 16 } });
