import type { Translate } from "@/i18n";
import type { Answer } from "../profile/models";
import type { SelectItem } from "../profile/tree";
import type { ProfieFieldUtils } from "./profieFieldUtils";

/** The ref of the current question's field. */
export interface AnswerInput {
  /** A text, a date, or the selected option. */
  getValue(): unknown;
  /** Only for phone fields: the calling code, a space, and the typed number. */
  getFullPhoneNumber?(): string;
}

export interface ProfileFieldsCallbacks {
  /** `showAlert` tells the learner that the profile questions can't be skipped any more. */
  onExitFromProfileFields(showAlert: () => void): void;
  onNextField(input: AnswerInput | null, t: Translate<"account">): void;
  onPrevField(): void;
  onSaveProfileField(input: AnswerInput | null, t: Translate<"account">): void;
  onSkipProfile(): void;
  onSignOut(): void;
  onSelectOrRadioChange(item: SelectItem): void;
  onDateOrTextFieldChange(value: Answer, isDate?: boolean): void;
  onProfileFieldSuccess(): void;
  /** Fetches the profile questions again. */
  onRetry(): void;
}

export type ProfileFieldsRecord = ReturnType<typeof ProfieFieldUtils.constructData>;

export interface ProfileFieldsProps {
  data: ProfileFieldsRecord;
  callbacks: ProfileFieldsCallbacks;
}
