/*
 * Holds the state and rules of the password form. Each keystroke updates `typed`, from which every
 * render derives the strength rating and whether the form is blocked. Submitting first runs the
 * local checks, and only a form that passes them is sent to the store. On success a toast appears
 * and the page closes.
 */
import { useRef, useState } from "react";
import { EmailAuthHelpers, emailAuthMode, isPasswordTooWeak, isPasswordValid } from "@/auth";
import { navigatorScreens } from "@/core/constants";
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { close } from "@/navigation";
import { useKeptSending } from "@/ui-mobile/calls";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { positions, useToast } from "@/ui-mobile/overlay";

/**
 * The keys double as the field names in `PasswordName`, so a new field starts here.
 */
const blank = { current: "", password: "", confirmation: "" };
export type PasswordName = keyof typeof blank;

export function useModifyPassword() {
  const { t } = useTranslation("account");
  const store = useAppStore();
  const [showToast] = useToast();
  const [typed, setTyped] = useState(blank);
  const [problem, setProblem] = useState("");
  const fields = { password: useRef<TextFieldHandle>(null), confirmation: useRef<TextFieldHandle>(null) };
  const { current, password, confirmation } = typed;
  const rating = EmailAuthHelpers.calculatePasswordEntropy(password);
  const rated = { password, isNew: true, strength: rating.strength };
  const tell = (text: string) =>
    showToast(text, {
      position: positions.BOTTOM,
      duration: 3000,
      shadow: false,
      animation: false,
      hideOnPress: true,
    });
  const { isSending, refusal, submit } = useKeptSending(
    "settingsData:password",
    () => store.doModifyPassword(current, password, confirmation, store.selectSharedUserId()),
    () => {
      tell(t("passwordModifySuccess"));
      close(navigatorScreens.MODIFY_PASSWORD);
    },
    (problem) => tell(problem || t("passwordModifySuccess")),
  );
  // The order matters: once the first check has passed, the new password equals its confirmation,
  // so comparing the current one with either is enough. The empty string means that nothing is
  // wrong.
  const findProblem = () => {
    if (password !== confirmation) return t("passwordsDoNotMatch");
    if (current === confirmation) return t("newPasswordSameAsOld");
    // The sign-in form limits the length, so a longer password would lock the learner out.
    return isPasswordValid(password, emailAuthMode.AUTH_MODE_NONE, t).errMsg ?? "";
  };
  const isBlocked = !current || !confirmation || isPasswordTooWeak(rated) || isSending;
  return {
    fields,
    rating,
    rated,
    isBlocked,
    isSending,
    message: problem || refusal,
    // Builds on the latest state, so changing one field keeps the others:
    // `type("password")("abc")` replaces only `password`.
    type: (name: PasswordName) => (text: string) => setTyped((before) => ({ ...before, [name]: text })),
    submit: () => {
      // The keyboard can call this while the button is disabled, for example with an empty field
      // or during a running request.
      if (isBlocked) return;
      const found = findProblem();
      // Also runs when the checks pass: the empty string clears the earlier problem, which would
      // otherwise keep hiding a refusal in `message`.
      setProblem(found);
      if (!found) void submit();
    },
  };
}
