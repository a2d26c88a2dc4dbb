import type { Translate } from "@/i18n";
import type { Answer } from "../profile/models";
import type { SelectItem } from "../profile/tree";
import type { ProfieFieldUtils } from "./profieFieldUtils";

/** What the field of the question shown can tell. */
export interface AnswerInput {
  /** A text, a date, or the chosen item. */
  getValue(): unknown;
  /** Of phone fields: calling code, a blank, the number as typed. */
  getFullPhoneNumber?(): string;
}

export interface ProfileFieldsCallbacks {
  /** `showAlert` tells a learner who has skipped too often that there is no way round the questions. */
  onExitFromProfileFields(showAlert: () => void): void;
  onNextField(input: AnswerInput | null, t: Translate<"account">): void;
  onPrevField(): void;
  onSaveProfileField(input: AnswerInput | null, t: Translate<"account">): void;
  onSkipProfile(): void;
  onSignOut(): void;
  onSelectOrRadioChange(item: SelectItem): void;
  onDateOrTextFieldChange(value: Answer, isDate?: boolean): void;
  onProfileFieldSuccess(): void;
  /** Asks the school for its questions again. */
  onRetry(): void;
}

export type ProfileFieldsRecord = ReturnType<typeof ProfieFieldUtils.constructData>;

/** What a template of this screen is given. */
export interface ProfileFieldsProps {
  data: ProfileFieldsRecord;
  callbacks: ProfileFieldsCallbacks;
}
