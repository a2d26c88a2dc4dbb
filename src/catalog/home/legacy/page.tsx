import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { HomeFunction } from "../HomeFunction";
import { LegacyProducts } from "./LegacyProducts";

export default HomeFunction(navigationGate(templateSelector("LegacyProducts", { default: LegacyProducts })));
