import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { SettingsDetails } from "./SettingsDetails";

export default navigationGate(templateSelector("SettingsScreen", { default: SettingsDetails }));
