/*
 * Defines the action names of the settings requests and ties each request to the `SettingsState`
 * that marks it in the store.
 */
import { SettingsState } from "@/core/enums";

const operation = <Name extends string>(name: Name, state: SettingsState) =>
  ({
    state,
    started: `@settings/${name}`,
    succeeded: `@settings/${name}Success`,
    failed: `@settings/${name}Failed`,
  }) as const;

/** Requests of the settings screens, each with its actions and its `SettingsState`. */
export const operations = {
  password: operation("modifyPassword", SettingsState.MODIFYING_PASSWORD),
  profile: operation("editProfile", SettingsState.EDITING_PROFILE),
  schoolMails: operation("modifyMarketEmailStatus", SettingsState.MODIFYING_MARKET_EMAIL_STATUS),
  invoices: operation("fetchInvoices", SettingsState.VIEWING_INVOICES),
} as const;

export type SettingsOperation = (typeof operations)[keyof typeof operations];

export const EDIT_PROFILE_INIT = "@settings/editProfileInit";
