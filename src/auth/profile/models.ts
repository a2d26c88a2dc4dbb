import type { ApiStatus, DataType, FieldType, ProfileFieldsState } from "../constants";

export interface ProfileFieldOption {
  /** The value that is stored when the option is selected. */
  key: string | number;
  label: string;
  /** Only enabled options are shown. */
  enable?: boolean;
  /** The follow-up questions that are asked if this option is selected. Only the first entry is used. */
  child_field?: ProfileFieldNode[] | null;
}

/** A profile question. The attribute with the same id has the question's text and rules. */
export interface ProfileFieldNode {
  id: number;
  values?: ProfileFieldOption[] | null;
}

/**
 * Undefined if the learner hasn't answered the question. Null if the answer to a follow-up question was
 * deleted, because the learner has changed the answer on which the follow-up question depends.
 */
export type Answer = string | number | Date | null | undefined;
export type Answers = Record<number, Answer>;

export type Bound = string | number | null;

/** The text and the validation rules of a question. */
export interface ProfileAttribute {
  id: number;
  label: string;
  isMandatory: boolean;
  isNested: boolean;
  isReadOnly: boolean;
  placeHolder: string | null;
  status: unknown;
  dataType: DataType;
  errorMessage: string | null;
  validationRules: { min?: Bound; max?: Bound } | null;
  values: unknown;
  fieldType: FieldType;
  hint: string | null;
}
export type ProfileAttributes = Record<number, ProfileAttribute>;

export interface ProfileAttributeRecord {
  id: number;
  label: string;
  hint: string | null;
  values: unknown;
  status: unknown;
  datatype: DataType;
  mandatory: boolean;
  placeholder: string | null;
  error_message: string | null;
  field_type: FieldType;
  is_nested: boolean;
  is_readonly: boolean;
  /** JSON with the limits of a valid answer. */
  attribute_validation?: string | null;
}

export interface StoredAnswer {
  profile_attribute_id: number;
  str_value?: string | null;
  int_value?: number | null;
}

/** The school's profile questions, and the learner's stored data. */
export interface ProfileAttributesResponse {
  /** JSON text with the school's profile questions, and with the settings for skipping them. */
  profile_builder_config: string;
  user_data: { email?: string | null; mobile?: string | null; name?: string | null; skip_count?: number };
  profile_attributes: ProfileAttributeRecord[];
  user_attributes?: StoredAnswer[] | null;
}

/** How often the learner has skipped the profile questions, and how often they may skip them. */
export interface ProfileFieldsData {
  status?: boolean;
  maxSkipCount?: number;
  currentProfileSkipCount?: number;
  isProfileSkipped?: boolean;
}

export interface ProfileDataEntry {
  id: number;
  value?: string | number | null;
  /** The label of the selected option. */
  label?: string;
}

export interface ProfileFieldsInitialState {
  fetchStatus: ApiStatus;
  profileFieldsState: ProfileFieldsState;
  allProfileFieldsAttributes: ProfileAttributes;
  learnerProfileData: Answers;
  profileFields?: ProfileFieldNode[];
  error: { errorCode: number; errorMessage: string };
  profileFieldsData?: ProfileFieldsData;
}
