/*
 * Lays out the profile form, whose values mostly live in the fields themselves rather than in
 * React state. Stored values only fill the fields at the start, and `useProfileForm` reads the
 * current text through the refs when the learner saves. The date is the exception: each choice
 * goes to the form state through `setDob`. Problems found by the form's check come back as
 * captions, and a pending request disables the editable fields.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { DatePicker, TextField } from "@/ui-mobile/fields";
import { PhoneInput } from "@/ui-mobile/phone-input";
import { Text } from "@/ui-mobile/text";
import type { useProfileForm } from "./useProfileForm";

const SAMPLE_PAN = "KDWRT4192M";

/**
 * An empty string means that there is no problem. "" gives the status "basic" without an icon, and
 * a text such as "Too long" becomes the caption with the alert icon and the status "error".
 */
const captionOf = (problem: string) => ({
  caption: problem,
  captionIconName: problem ? iconConstants.alertCircular : undefined,
  status: problem ? "error" : "basic",
});

function MobileField({ form }: { form: ReturnType<typeof useProfileForm> }) {
  const { t } = useTranslation("account");
  // A verified number stays locked for as long as it counts as verified. An unverified one is
  // locked only while the form is being sent.
  const { sharedUserMobileNum, isMobileVerified } = useStore(
    "selectSharedUserMobileNum",
    "selectIsMobileVerified",
  );
  return (
    <View style={styles.labelled}>
      <Text category="label">{t("mobileNumber").toUpperCase()}</Text>
      <PhoneInput
        phoneInputVariant="withref"
        forwardRef={form.fields.phone}
        initialCountry="IN"
        defaultValue={sharedUserMobileNum ?? ""}
        placeholder={t("enterNumber")}
        disabled={isMobileVerified || form.isSending}
      />
    </View>
  );
}

/** Form fields of the learner's profile. The e-mail address is read-only, because learners sign in with it. */
export function ProfileFields({ form }: { form: ReturnType<typeof useProfileForm> }) {
  const { t } = useTranslation("account");
  const { fields, learner, problems, isSending } = form;
  const { sharedUserEmail } = useStore("selectSharedUserEmail");
  // The e-mail field gets no ref, so saving can't pick up a value from it. For the date, a day
  // chosen in this form takes precedence over the stored one, and `max` rules out days in the
  // future.
  return (
    <View style={styles.fields}>
      <TextField
        ref={fields.name}
        label={t("accountName")}
        defaultValue={learner.sharedUserName ?? ""}
        autoCapitalize="none"
        disabled={isSending}
        {...captionOf(problems.name)}
      />
      <TextField label={t("email")} defaultValue={sharedUserEmail ?? ""} disabled />
      <MobileField form={form} />
      <TextField
        ref={fields.pan}
        label={t("pan")}
        defaultValue={learner.sharedUserPan ?? ""}
        placeholder={`EX: ${SAMPLE_PAN}`}
        autoCapitalize="characters"
        autoCorrect={false}
        disabled={isSending}
        {...captionOf(problems.pan)}
      />
      <DatePicker
        label={t("dob").toUpperCase()}
        defaultValue={form.dob ?? learner.sharedUserDob}
        max={new Date()}
        disabled={isSending}
        onDateChangeCallback={form.setDob}
        autoDismiss
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 8 },
  // The phone number has no caption below it. This margin makes the distance to the next field the same as below fields
  // with a caption.
  labelled: { gap: 8, marginBottom: 20 },
});
