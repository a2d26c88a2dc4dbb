import { enLegacy } from "./en/legacy";
import type { Namespace } from "./keys";
import type { Table } from "./lookup";
import { resources } from "./resources";

/** The built-in English texts by namespace. */
export const builtInTexts: Record<Namespace, Table> = { translation: enLegacy, ...resources.en };
