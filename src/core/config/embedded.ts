import { getCustomerConfig } from "@/core/config-state";
import { loadSchoolRecord } from "@/platform/build";
import { isSchoolConfigResponse, type SchoolConfigResponse } from "./document";

/** The school's configuration as it was when the app was built: for a first start without the platform. */
export async function loadEmbeddedSchoolConfig(): Promise<SchoolConfigResponse> {
  const record = await loadSchoolRecord();
  // Another school's would have learners sign up there.
  if (
    !isSchoolConfigResponse(record) ||
    record.school_config.school_id !== Number(getCustomerConfig().SCHOOL_ID)
  )
    throw new Error("The app was built without its school's configuration");
  return record;
}
