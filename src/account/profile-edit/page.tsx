/*
 * Exports the profile page behind the navigation gate, with `ProfileEdit` as the default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ProfileEdit } from "./ProfileEdit";

export default navigationGate<PageProps<"profileEdit">>(
  templateSelector("ProfileEditScreen", { default: ProfileEdit }),
);
