import { useRef, useState } from "react";
import { persist } from "@/core/storage";
import { useStore } from "@/core/store";
import { formatDate, type TimeValue, toCalendarDay } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { type Outcome, useKeptSending } from "@/ui-mobile/calls";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { useSnackbar } from "@/ui-mobile/overlay";
import type { PhoneInputHandle } from "@/ui-mobile/phone-input";
import { problemOfMobile, problemOfName, problemOfPan } from "./checks";
import type { ProfileChanges } from "./useProfileSaves";

/** With its calling code and without blanks. Nothing where no number stands there: the stored one then stays. */
function mobileIn(phone: PhoneInputHandle | null): string | undefined {
  const number = phone?.getValue().replace(/\s/g, "");
  return number ? (phone?.getSelectedCountry()?.callingCode ?? "") + number : undefined;
}

/** A calendar day as the platform takes it: "Tue Mar 04 1997". */
const dayText = (date?: TimeValue | null) => {
  const day = toCalendarDay(date);
  return day && formatDate(day, "ddd MMM DD YYYY");
};

const UNSAVED = "settingsData:draft:profile";

export function useProfileForm(save: (changes: ProfileChanges) => Outcome) {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const learner = useStore("selectSharedUserName", "selectSharedUserMobileNum", "selectSharedUserPan");
  const name = useRef<TextFieldHandle>(null);
  const pan = useRef<TextFieldHandle>(null);
  const phone = useRef<PhoneInputHandle>(null);
  const [unsaved, setUnsaved] = useState(() => persist.getValueSync<ProfileChanges>(UNSAVED) ?? {});
  const [dob, setDob] = useState(() => (unsaved.dob ? new Date(unsaved.dob) : undefined));
  const [problems, setProblems] = useState({ name: "", mobile: "", pan: "" });
  const [savedTimes, setSavedTimes] = useState(0);
  // Whoever leaves before the school has it finds it again.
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
    setDob(undefined);
    setSavedTimes((times) => times + 1);
  };
  const { isSending, refusal, submit } = useKeptSending("settingsData:profile", saveKept, finish, tell);
  const check = () => {
    const wrongName = problemOfName(name.current?.getValue() ?? "", learner.sharedUserName);
    const wrongMobile = wrongName
      ? problems.mobile
      : problemOfMobile(mobileIn(phone.current), learner.sharedUserMobileNum);
    const wrongPan =
      wrongName || wrongMobile
        ? problems.pan
        : problemOfPan(pan.current?.getValue() ?? "", learner.sharedUserPan);
    setProblems({ name: wrongName, mobile: wrongMobile, pan: wrongPan });
    return wrongName || wrongMobile || wrongPan;
  };
  const saveAll = () => {
    const problem = check();
    if (problem) return showSnackbar(problem);
    const ifChanged = (value: string | undefined, known: string | null) =>
      value === (known ?? "") ? undefined : value;
    void submit({
      name: ifChanged(name.current?.getValue(), learner.sharedUserName),
      mobile: ifChanged(mobileIn(phone.current), learner.sharedUserMobileNum),
      pan: ifChanged(pan.current?.getValue(), learner.sharedUserPan),
      dob: dayText(dob),
    });
  };
  const fields = { name, pan, phone };
  return { fields, unsaved, dob, setDob, problems, isSending, refusal, saveAll, savedTimes };
}
