/*
 * Exports the settings page behind the navigation gate, with `SettingsDetails` as the default
 * template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { SettingsDetails } from "./SettingsDetails";

export default navigationGate<PageProps<"settings">>(
  templateSelector("SettingsScreen", { default: SettingsDetails }),
);
