import { useTavoroCtx } from "./appContext";

/** Settings of one screen, card or widget. Callers have their own defaults for missing settings. */
// biome-ignore lint/suspicious/noExplicitAny: schools write these records, and each reader knows its own fields
export type TemplateRecord = Record<string, any>;
type Section = Record<string, unknown>;
type SectionName = "template" | "screen" | "entity" | "widget" | "card" | "commonConfig";

export type MobileTemplateConfig = { [Name in SectionName]?: Section };

export function useMobileTemplateConfig() {
  const config = useTavoroCtx()?.mobileTemplateConfig;
  return {
    entityConfig: config?.entity ?? {},
    templateConfig: config?.template ?? {},
    screenConfig: config?.screen,
    widgetConfig: config?.widget ?? {},
    cardConfig: config?.card ?? {},
    commonConfig: config?.commonConfig ?? {},
  };
}

function useSection(name: SectionName, key: string): TemplateRecord {
  const section = useTavoroCtx()?.mobileTemplateConfig?.[name];
  return (section && Object.hasOwn(section, key) && section[key]) || {};
}

export const useTemplateOf = (key: string) => useSection("template", key);
export const useEntityOf = (key: string) => useSection("entity", key);
export const useScreenOf = (key: string) => useSection("screen", key);
export const useWidgetOf = (key: string) => useSection("widget", key);
export const useCommonConfigOf = (key: string) => useSection("commonConfig", key);
