import type { BuildValues } from "@/platform/build";

/** The name under which the phone's shell finds the root component. */
export const registeredNameOf = ({ APP_REGISTERED_NAME, NAME = "" }: BuildValues): string =>
  APP_REGISTERED_NAME || NAME.toLowerCase().replace(/[^a-z0-9_]/g, "");
