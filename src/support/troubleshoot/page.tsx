/*
 * Exports the diagnosis screen as a gated page, with `TroubleShoot` as its default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { TroubleShoot } from "./TroubleShoot";

export default navigationGate<PageProps<"troubleShoot">>(
  templateSelector("TroubleShoot", { default: TroubleShoot }),
);
