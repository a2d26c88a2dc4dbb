/*
 * Checks how the app context reaches the views below `TavorProvider`, and what the template hooks
 * return for complete, partial and missing configurations. Every test renders hooks inside the
 * wrapper that `below` builds around a given context.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { type TavoroContext, TavorProvider, useTavoroCtx } from "./appContext";
import { useEntityOf, useScreenOf, useTemplateOf } from "./templateConfig";

const below = (tavorCtx: TavoroContext) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <TavorProvider tavorCtx={tavorCtx}>{children}</TavorProvider>
  ),
});

test("a view has the root's context from its first render", () => {
  const record = { isDarkMode: true };
  const seen: TavoroContext[] = [];
  renderHook(() => seen.push(useTavoroCtx()), below(record));
  // Exactly one entry is expected: the provider's state starts with `record`, and its layout
  // effect then sets the same object, which causes no further render.
  expect(seen).toEqual([record]);
});

test.each([
  ["no configuration at all", undefined],
  ["a configuration without sections", {}],
  ["sections without the key", { template: {}, screen: {}, entity: {} }],
  ["empty values", { template: { store: undefined }, screen: { store: null }, entity: { store: false } }],
])("template settings are empty objects with %s", (_, config) => {
  const lookUp = () => [useTemplateOf("store"), useScreenOf("store"), useEntityOf("store")];
  const context = { mobileTemplateConfig: config } as TavoroContext;
  // One empty object per hook, so callers can read a setting without checking for missing
  // sections.
  expect(renderHook(lookUp, below(context)).result.current).toEqual([{}, {}, {}]);
});

test("template settings come from the school's configuration", () => {
  const context = { mobileTemplateConfig: { template: { store: { variant: "grid" } } } };
  expect(renderHook(() => useTemplateOf("store"), below(context)).result.current.variant).toBe("grid");
});
