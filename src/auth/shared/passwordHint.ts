import type { IconName } from "@/assets";
import type { Translate } from "@/i18n";
import type { PasswordStrength } from "../checks/emailAuthHelpers";
import { passwordLength } from "../constants";

export interface PasswordHint {
  caption: string;
  status: "basic" | "error";
  /** The icon before the caption. By default it is an info icon. */
  icon?: IconName;
}

interface Rated {
  password: string;
  /** Whether the password is new. The strength of existing passwords isn't checked. */
  isNew: boolean;
  strength: PasswordStrength["strength"];
  /** The error of the last validation. It takes precedence over the strength. */
  problem?: string;
}

export const isPasswordTooWeak = ({ password, isNew, strength }: Rated) =>
  isNew && (password.length < passwordLength.MIN_PASSWORD_LENGTH || strength === "weak");

/** The caption below a password field while the learner types. */
export function passwordHint(rated: Rated, t: Translate<"account">): PasswordHint {
  const { password, isNew, strength, problem } = rated;
  if (problem) return { caption: problem, status: "error" };
  if (!isNew || !password) return { caption: "", status: "basic" };
  if (password.length < passwordLength.MIN_PASSWORD_LENGTH)
    return { caption: t("password_min_len"), status: "error" };
  return {
    caption: t("passwordStrength", { strength }),
    status: strength === "weak" ? "error" : "basic",
  };
}
