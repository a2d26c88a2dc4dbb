import { getCustomerConfig } from "@/core/config-state";
import { loadSchoolRecord } from "@/platform/build";
import { isSchoolConfigResponse, type SchoolConfigResponse } from "./document";

/** Loads the configuration that is part of the build, for a first start without a connection to the server. */
export async function loadEmbeddedSchoolConfig(): Promise<SchoolConfigResponse> {
  const record = await loadSchoolRecord();
  // The configuration must belong to the school of this build. Otherwise, learners would sign up at another school.
  if (
    !isSchoolConfigResponse(record) ||
    record.school_config.school_id !== Number(getCustomerConfig().SCHOOL_ID)
  )
    throw new Error("The app was built without its school's configuration");
  return record;
}
