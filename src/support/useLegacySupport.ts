import { getSchoolConfig } from "@/core/config-state";
import { useStore } from "@/core/store";

/** Whether the school accepts all issues as tickets. Other schools use a web form for technical issues. */
export function useLegacySupport(): boolean {
  const { schoolConfigData } = useStore("selectSchoolConfigData");
  const fetched = schoolConfigData.data?.school_config?.show_legacy_support;
  return Boolean(fetched || getSchoolConfig().show_legacy_support);
}
