import type { ApiStatus, DataType, FieldType, ProfileFieldsState } from "../constants";

/** One choice of a question. */
export interface ProfileFieldOption {
  /** What is stored when it is chosen. */
  key: string | number;
  label: string;
  /** Only these are offered. */
  enable?: boolean;
  /** What is asked next when it is chosen; the first alone. */
  child_field?: ProfileFieldNode[] | null;
}

/** A question in the school's tree; the attribute with its id says what it asks. */
export interface ProfileFieldNode {
  id: number;
  values?: ProfileFieldOption[] | null;
}

/** Nothing where the learner gave no answer, null where a later choice took it back. */
export type Answer = string | number | Date | null | undefined;
export type Answers = Record<number, Answer>;

export type Bound = string | number | null;

/** What a question asks, and what counts as an answer. */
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
  /** A JSON text with bounds. */
  attribute_validation?: string | null;
}

export interface StoredAnswer {
  profile_attribute_id: number;
  str_value?: string | null;
  int_value?: number | null;
}

/** The school's questions, and what the platform knows of the learner. */
export interface ProfileAttributesResponse {
  /** A JSON text. */
  profile_builder_config: string;
  user_data: { email?: string | null; mobile?: string | null; name?: string | null; skip_count?: number };
  profile_attributes: ProfileAttributeRecord[];
  user_attributes?: StoredAnswer[] | null;
}

/** How often the learner may leave the questions for later. */
export interface ProfileFieldsData {
  status?: boolean;
  maxSkipCount?: number;
  currentProfileSkipCount?: number;
  isProfileSkipped?: boolean;
}

export interface ProfileDataEntry {
  id: number;
  value?: string | number | null;
  /** Of the chosen option. */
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
