import { useRef, useState } from "react";
import { persist } from "@/core/storage";
import { useStore } from "@/core/store";
import { formatDate, type TimeValue, toCalendarDay } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { type SendResult, useKeptSending } from "@/ui-mobile/calls";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { useSnackbar } from "@/ui-mobile/overlay";
import type { PhoneInputHandle } from "@/ui-mobile/phone-input";
import { problemOfName, problemOfPan } from "./checks";
import type { ProfileChanges } from "./useProfileSaves";

/**
 * The phone number with the country's calling code and without spaces. Undefined if the number or the country is
 * missing; in this case, saving the form doesn't change the stored number.
 */
function mobileIn(phone: PhoneInputHandle | null): string | undefined {
  if (!phone?.getValue() || !phone.getSelectedCountry()) return undefined;
  return phone.getFullPhoneNumber().replace(/\s/g, "");
}

/** The date in the server's format, such as "Tue Mar 04 1997". */
const dayText = (date?: TimeValue | null) => {
  const day = toCalendarDay(date);
  return day && formatDate(day, "ddd MMM DD YYYY");
};

const UNSAVED = "settingsData:draft:profile";

export function useProfileForm(save: (changes: ProfileChanges) => SendResult) {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const { sharedUserDob } = useStore("selectSharedUserDob");
  const name = useRef<TextFieldHandle>(null);
  const pan = useRef<TextFieldHandle>(null);
  const phone = useRef<PhoneInputHandle>(null);
  const [unsaved, setUnsaved] = useState(() => persist.getValueSync<ProfileChanges>(UNSAVED) ?? {});
  const [dob, setDob] = useState(() => (unsaved.dob ? new Date(unsaved.dob) : undefined));
  const [problems, setProblems] = useState({ name: "", pan: "" });
  const [savedTimes, setSavedTimes] = useState(0);
  // The changes are stored until the request succeeds, so that learners who leave the form early find them again.
  const saveKept = async (changes: ProfileChanges) => {
    void persist.setValue(UNSAVED, { ...changes, dob: dob?.toISOString() });
    const refused = await save(changes);
    if (!refused) void persist.removeKey(UNSAVED);
    return refused;
  };
  const tell = (problem = "") => showSnackbar(problem || t("dataSaved"));
  const finish = () => {
    tell();
    setUnsaved({});
    setSavedTimes((times) => times + 1);
  };
  const { isSending, refusal, submit } = useKeptSending("settingsData:profile", saveKept, finish, tell);
  const check = () => {
    const wrongName = problemOfName(name.current?.getValue() ?? "");
    const wrongPan = wrongName ? problems.pan : problemOfPan(pan.current?.getValue() ?? "");
    setProblems({ name: wrongName, pan: wrongPan });
    return wrongName || wrongPan;
  };
  const saveAll = () => {
    const problem = check();
    if (problem) return showSnackbar(problem);
    void submit({
      name: name.current?.getValue(),
      mobile: mobileIn(phone.current),
      pan: pan.current?.getValue(),
      dob: dayText(dob ?? sharedUserDob),
    });
  };
  const fields = { name, pan, phone };
  return { fields, unsaved, dob, setDob, problems, isSending, refusal, saveAll, savedTimes };
}
