/*
 * Picks the component that draws a page from the templates that the page hands over. At each
 * render, the selector makes sure that the templates are in the registry, works out conditions
 * from props and context, and lets `Registered` draw the entry that they describe. A row with
 * watched values also puts the selector behind a store, which limits how often the page renders
 * again.
 */
import type { ComponentType, FunctionComponent } from "react";
import { useTavoroCtx, useTemplateOf } from "@/ui-mobile/theme";
import { chooseConditions, watchedChange } from "./choose";
import { connectToStore } from "./connectToStore";
import { usePlainState, usePlainStore } from "./plainStore";
import { Registered, Registry } from "./registry";
import { onlyDefault, type TemplateName, type TemplateRow, templateRows } from "./rows";

// biome-ignore lint/suspicious/noExplicitAny: the page's props are those of its template
type Props = Record<string, any>;
// biome-ignore lint/suspicious/noExplicitAny: see above
type Template = ComponentType<any>;

/**
 * A row without `variants` asks for a "default" template only.
 */
type VariantsOf<Name extends TemplateName> = (typeof templateRows)[Name] extends {
  variants: infer Variants;
}
  ? keyof Variants
  : "default";

type PropsOf<Component> = Component extends ComponentType<infer Given> ? Given : never;

const REGISTRY = "templates";

function registerAll({ id, variants = onlyDefault }: TemplateRow, templates: Record<string, Template>): void {
  // The first registration of an id wins, so repeated renders and a second selector for the same
  // row add nothing.
  if (Registry.get(id)) return;
  for (const [variant, kits] of Object.entries(variants)) {
    for (const kit of kits)
      Registry.register(templates[variant], { id, conditions: { kit, variant }, registry: REGISTRY });
  }
}

function useConditions(row: TemplateRow, props: Props) {
  const { kit, variants } = useTavoroCtx().templates ?? {};
  const entry = useTemplateOf(row.variantEntry ?? "");
  // The order counts: the page's own prop comes first, then the theme's entry, then the context's
  // variant for this id. A row with `isContextIgnored` leaves out the last one.
  const own = [row.variantProp && props[row.variantProp], row.variantEntry && entry.variant];
  return chooseConditions(row, { kit, variants: row.isContextIgnored ? own : [...own, variants?.[row.id]] });
}

const withNewestData = (Selector: Template) => (props: Props) => (
  <Selector {...props} data={usePlainState((state: Props) => state.data)} />
);

const withDispatch = (Selector: Template) => (props: Props) => (
  <Selector {...props} dispatch={usePlainStore().dispatch} />
);

function behindStore(
  Selector: FunctionComponent<Props>,
  { watched, isDataBound, hasDispatch }: TemplateRow,
): FunctionComponent<Props> {
  if (!watched) return Selector;
  // The wrappers are built here, once per selector and not during a render, so React keeps the
  // same component types and their state.
  const reading = isDataBound ? withNewestData(Selector) : Selector;
  return connectToStore<Props>(hasDispatch ? withDispatch(reading) : reading, watchedChange(watched));
}

/**
 * Returns a component that renders a page in the layout (template) that the school has chosen. The page's
 * module passes in all templates, so that their code is loaded together with the page.
 */
export function templateSelector<
  Name extends TemplateName,
  const Templates extends Record<VariantsOf<Name>, Template>,
>(name: Name, templates: Templates): FunctionComponent<PropsOf<Templates["default" & keyof Templates]>> {
  const row: TemplateRow = templateRows[name];
  const Selector = (props: Props) => {
    registerAll(row, templates);
    const conditions = useConditions(row, props);
    return <Registered entry={{ id: row.id, conditions, registry: REGISTRY }} props={props} />;
  };
  Selector.displayName = name;
  return behindStore(Selector, row);
}
