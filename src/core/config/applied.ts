/*
 * Works out both configuration records after a school's configuration arrives, without changing
 * the records passed in, so the caller must store the result. School data is spread over the old
 * values, then the computed values over both. In the multi-institute app, the institute's identity
 * comes last and replaces the build's name and id.
 */
import { type ConfigRecords, type CustomerConfig, paymentTypeOf, type SchoolData } from "@/core/config-state";
import type { SchoolConfiguration } from "./configuration";

/** In the multi-institute app, the chosen institute replaces these build values, except an existing logo. */
const instituteMembers = (old: CustomerConfig, school: SchoolData): Partial<CustomerConfig> => ({
  SCHOOL_ID: Number(school.school_id),
  SCHOOL_LOGO: old.SCHOOL_LOGO || school.school_logo,
  IS_BACKGROUNG_LIGHT: "true",
  IS_PELLUMO_APP: true,
  NAME: school.school_name ?? "",
});

/** Merges a school's configuration into the current one. */
export function withConfiguration(
  { customerConfig: old, schoolConfig }: ConfigRecords,
  { schoolData, mobileTemplateConfig }: SchoolConfiguration,
  { isIos, viewerCurrency }: { isIos: boolean; viewerCurrency?: number },
): ConfigRecords {
  const platform = {
    PAYMENT_TYPE: paymentTypeOf(isIos),
    has_managed_app: isIos || schoolData.has_managed_app,
  };
  // `CURRENCY` takes the first truthy value: viewer 32, school 1 and build "2" give 32.
  // `schoolConfig` keeps the school's own currency.
  return {
    schoolConfig: { ...schoolConfig, ...schoolData, ...platform },
    customerConfig: {
      ...old,
      ...schoolData,
      ...platform,
      CURRENCY: viewerCurrency || schoolData.currency || old.CURRENCY,
      mobileTemplateConfig,
      SCHOOL_LOGO: old.SCHOOL_LOGO || schoolData.school_logo,
      mandatory_signIn_required_before_buying: isIos || schoolData.mandatory_signIn_required_before_buying,
      ...(old.IS_PELLUMO_APP && instituteMembers(old, schoolData)),
    },
  };
}
