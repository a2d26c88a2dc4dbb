import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ModifyPasswordScreen } from "./ModifyPasswordScreen";

export default navigationGate(templateSelector("ModifyPasswordScreen", { default: ModifyPasswordScreen }));
