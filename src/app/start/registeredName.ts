import type { BuildValues } from "@/platform/build";

/** The name under which the native app looks up the root component. */
export const registeredNameOf = ({ APP_REGISTERED_NAME, NAME = "" }: BuildValues): string =>
  APP_REGISTERED_NAME || NAME.toLowerCase().replace(/[^a-z0-9_]/g, "");
