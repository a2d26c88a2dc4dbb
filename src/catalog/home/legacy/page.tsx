/*
 * Assembles the page: `HomeFunction` wraps the navigation gate, which wraps the selected template,
 * by default `LegacyProducts`.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { HomeFunction } from "../HomeFunction";
import { LegacyProducts } from "./LegacyProducts";

export default HomeFunction<PageProps<"legacyProducts">>(
  navigationGate(templateSelector("LegacyProducts", { default: LegacyProducts })),
);
