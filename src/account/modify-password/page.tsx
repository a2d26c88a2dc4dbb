/*
 * Makes `ModifyPasswordScreen` the default template of the modify password page, behind the
 * navigation gate.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { ModifyPasswordScreen } from "./ModifyPasswordScreen";

export default navigationGate<PageProps<"modifyPassword">>(
  templateSelector("ModifyPasswordScreen", { default: ModifyPasswordScreen }),
);
