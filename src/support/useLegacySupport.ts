import { getSchoolConfig } from "@/core/config-state";
import { useStore } from "@/core/store";

/** Whether the school takes every kind of issue as a ticket. Others take technical ones by a form on the web. */
export function useLegacySupport(): boolean {
  const { schoolConfigData } = useStore("selectSchoolConfigData");
  const fetched = schoolConfigData.data?.school_config?.show_legacy_support;
  return Boolean(fetched || getSchoolConfig().show_legacy_support);
}
