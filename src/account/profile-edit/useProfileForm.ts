import { useRef, useState } from "react";
import { useStore } from "@/core/store";
import { formatDate, type TimeValue, toCalendarDay } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useSending } from "@/ui-mobile/calls";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { useSnackbar } from "@/ui-mobile/overlay";
import type { PhoneInputHandle } from "@/ui-mobile/phone-input";
import { problemOfName, problemOfPan } from "./checks";
import type { ProfileChanges } from "./useProfileSaves";

/** With its calling code and without blanks. Nothing where one of the two is missing: the stored number then stays. */
function mobileIn(phone: PhoneInputHandle | null): string | undefined {
  const number = phone?.getValue().replace(/\s/g, "");
  const code = phone?.getSelectedCountry()?.callingCode;
  return number && code ? code + number : undefined;
}

/** A calendar day as the platform takes it: "Tue Mar 04 1997". */
const dayText = (date?: TimeValue | null) => {
  const day = toCalendarDay(date);
  return day && formatDate(day, "ddd MMM DD YYYY");
};

export function useProfileForm(
  save: (changes: ProfileChanges) => ReturnType<Parameters<typeof useSending>[0]>,
) {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const { sharedUserDob } = useStore("selectSharedUserDob");
  const name = useRef<TextFieldHandle>(null);
  const pan = useRef<TextFieldHandle>(null);
  const phone = useRef<PhoneInputHandle>(null);
  const [dob, setDob] = useState<Date>();
  const [problems, setProblems] = useState({ name: "", pan: "" });
  const [savedTimes, setSavedTimes] = useState(0);
  const { isSending, refusal, submit } = useSending(save, () => {
    showSnackbar(t("dataSaved"));
    setSavedTimes((times) => times + 1);
  });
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
  return { fields: { name, pan, phone }, dob, setDob, problems, isSending, refusal, saveAll, savedTimes };
}
