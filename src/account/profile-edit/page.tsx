import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ProfileEdit } from "./ProfileEdit";

export default navigationGate(templateSelector("ProfileEditScreen", { default: ProfileEdit }));
