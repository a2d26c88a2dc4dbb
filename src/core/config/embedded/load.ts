import { getCustomerConfig } from "@/core/config-state";
import { urls } from "@/core/constants";
import type { SchoolConfigResponse } from "../document";
import { type SchoolSource, toWireDocument } from "./wire";

/** The school's configuration as it was when the app was built: for a first start without the platform. */
export async function loadEmbeddedSchoolConfig(): Promise<SchoolConfigResponse> {
  const source = (await import("./school.json")).default as unknown as SchoolSource;
  const hosts = { WEB_URL: getCustomerConfig().WEB_URL, CDN_BASE_URL: urls.CDN_BASE_URL };
  return toWireDocument(source, hosts) as unknown as SchoolConfigResponse;
}
