/*
 * Runs the profile form: it hands refs to the fields, reads them on saving, checks the values and
 * submits them through the given `save` function. `saveAll` stops at the first problem and shows
 * it in a snackbar. After a successful save, a message appears and `savedTimes` goes up, which
 * lets the caller notice each save.
 */
import { useRef, useState } from "react";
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
 * The phone number with the country's calling code and without spaces. Undefined if the field is empty; in this case,
 * saving the form doesn't change the stored number.
 */
const mobileIn = (phone: PhoneInputHandle | null) =>
  phone?.getValue() ? phone.getFullPhoneNumber().replace(/\s/g, "") : undefined;

/** The date in the server's format, such as "Tue Mar 04 1997". */
const dayText = (date?: TimeValue | null) => {
  // Without a day there is nothing to format, and the empty value is returned as it is.
  const day = toCalendarDay(date);
  return day && formatDate(day, "ddd MMM DD YYYY");
};

export function useProfileForm(save: (changes: ProfileChanges) => SendResult) {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const learner = useStore("selectSharedUserName", "selectSharedUserPan", "selectSharedUserDob");
  const name = useRef<TextFieldHandle>(null);
  const pan = useRef<TextFieldHandle>(null);
  const phone = useRef<PhoneInputHandle>(null);
  // Undefined until the learner picks a date. Until then, the stored date is used.
  const [dob, setDob] = useState<Date>();
  const [problems, setProblems] = useState({ name: "", pan: "" });
  const [savedTimes, setSavedTimes] = useState(0);
  // Serves both outcomes: without a text it reports that the data was saved, otherwise it shows
  // the given problem.
  const tell = (problem = "") => showSnackbar(problem || t("dataSaved"));
  const finish = () => {
    tell();
    setSavedTimes((times) => times + 1);
  };
  const { isSending, refusal, submit } = useKeptSending("settingsData:profile", save, finish, tell);
  // A missing name field reads as "" and therefore counts as an invalid name.
  const check = () => {
    const wrongName = problemOfName(name.current?.getValue() ?? "", learner.sharedUserName);
    // While the name is wrong, the PAN isn't checked and keeps its earlier caption. Only one new
    // problem is thus reported at a time.
    const wrongPan = wrongName
      ? problems.pan
      : problemOfPan(pan.current?.getValue() ?? "", learner.sharedUserPan);
    setProblems({ name: wrongName, pan: wrongPan });
    // A number without a selected country blocks saving but has no caption, so it is reported only
    // in the snackbar. An empty number passes.
    const hasNoCountry = phone.current?.getValue() && !phone.current.getSelectedCountry();
    return wrongName || wrongPan || (hasNoCountry ? t("common:countryValidation") : "");
  };
  const saveAll = () => {
    const problem = check();
    if (problem) return showSnackbar(problem);
    // Name, PAN and date are sent even if they are unchanged. An emptied PAN field yields "",
    // which asks for the stored PAN to be removed, whereas an empty phone field yields undefined
    // and leaves the number alone.
    void submit({
      name: name.current?.getValue(),
      mobile: mobileIn(phone.current),
      pan: pan.current?.getValue(),
      dob: dayText(dob ?? learner.sharedUserDob),
    });
  };
  const fields = { name, pan, phone };
  return { fields, learner, dob, setDob, problems, isSending, refusal, saveAll, savedTimes };
}
