import type { IconName } from "@/assets";
import type { Translate } from "@/i18n";
import type { PasswordStrength } from "../checks/emailAuthHelpers";
import { passwordLength } from "../constants";

export interface PasswordHint {
  caption: string;
  status: "basic" | "error";
  /** Before the caption; without one it stands for a piece of information. */
  icon?: IconName;
}

interface Rated {
  password: string;
  /** The strength counts for new passwords alone. */
  isNew: boolean;
  strength: PasswordStrength["strength"];
  /** What the last check had against it; it wins. */
  problem?: string;
}

export const isPasswordTooWeak = ({ password, isNew, strength }: Rated) =>
  isNew && (password.length < passwordLength.MIN_PASSWORD_LENGTH || strength === "weak");

/** What stands below a password field while the learner types. */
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
