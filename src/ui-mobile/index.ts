/**
 * The whole kit under one address, for pages that draw with much of it. One that needs a single unit imports that
 * unit and loads no other. Views of the kit itself never come here: it would lead in a circle.
 */
export { iconConstants } from "@/assets";
export * from "@/ui-mobile/basics";
export * from "@/ui-mobile/composites";
export { TavorCtx, TavorProvider, useTavoroCtx } from "@/ui-mobile/context";
export { Layout, Tab } from "@/ui-mobile/controls";
export * from "@/ui-mobile/hooks";
export * from "@/ui-mobile/organisms";
export { Kits } from "@/ui-mobile/theme";
