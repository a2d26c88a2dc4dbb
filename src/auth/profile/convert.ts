import { safeJsonParse } from "@/core/utils";
import type {
  Answers,
  ProfileAttribute,
  ProfileAttributeRecord,
  ProfileAttributes,
  ProfileAttributesResponse,
  ProfileDataEntry,
  ProfileFieldNode,
  ProfileFieldsData,
  ProfileFieldsInitialState,
} from "./models";

interface BuilderSettings {
  status?: boolean;
  max_skip_count?: number;
  profile_fields?: ProfileFieldNode[] | null;
}

function settingsIn({ profile_builder_config }: ProfileAttributesResponse): BuilderSettings | undefined {
  try {
    return JSON.parse(profile_builder_config) ?? {};
  } catch (error) {
    console.log("profileFieldsData failed to parse the request Data, error = ", error);
    return undefined;
  }
}

/**
 * Returns how often the learner has skipped the school's profile questions, and how often they may. Undefined
 * if the school's settings are invalid. The learner can then always skip.
 */
export function setProfileFieldsData(answer: ProfileAttributesResponse): ProfileFieldsData | undefined {
  const currentProfileSkipCount = answer.user_data.skip_count;
  const settings = settingsIn(answer);
  return (
    settings && { status: settings.status, maxSkipCount: settings.max_skip_count, currentProfileSkipCount }
  );
}

export function setProfileFields(answer: ProfileAttributesResponse): ProfileFieldNode[] | undefined {
  const settings = settingsIn(answer);
  return settings && (settings.profile_fields ?? []);
}

/** Validation rules that can't be parsed are ignored, so that the other profile questions still work. */
export const convertProfileAttributeRecordFormat = (record: ProfileAttributeRecord): ProfileAttribute => ({
  id: record.id,
  label: record.label,
  isMandatory: record.mandatory,
  isNested: record.is_nested,
  isReadOnly: record.is_readonly,
  placeHolder: record.placeholder,
  status: record.status,
  dataType: record.datatype,
  errorMessage: record.error_message,
  validationRules: safeJsonParse(record.attribute_validation),
  values: record.values,
  fieldType: record.field_type,
  hint: record.hint,
});

export const setProfileAttributes = ({ profile_attributes }: ProfileAttributesResponse): ProfileAttributes =>
  Object.fromEntries(
    profile_attributes.map((record) => [record.id, convertProfileAttributeRecordFormat(record)]),
  );

/** Merges the answers that were just sent into the learner's stored answers. */
export const setLearnerProfileUpdatedData = (
  { learnerProfileData }: Pick<ProfileFieldsInitialState, "learnerProfileData">,
  sent: readonly ProfileDataEntry[] = [],
): Answers => ({ ...learnerProfileData, ...Object.fromEntries(sent.map(({ id, value }) => [id, value])) });
