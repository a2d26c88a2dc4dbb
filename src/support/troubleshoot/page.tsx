import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { TroubleShoot } from "./TroubleShoot";

export default navigationGate(templateSelector("TroubleShoot", { default: TroubleShoot }));
