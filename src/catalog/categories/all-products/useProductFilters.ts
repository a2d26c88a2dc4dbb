import { useMemo, useState } from "react";
import type { CoursePaymentMode } from "@/ui-mobile/enums";
import type { ProductsData } from "../../models/products";
import { kindOfEntity, narrowProducts } from "../narrowProducts";

interface Chosen {
  tags: readonly string[];
  paymentModes: readonly CoursePaymentMode[];
}
const nothing: Chosen = { tags: [], paymentModes: [] };

const toggled = <Item>(items: readonly Item[], item: Item) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

/** What the learner has chosen in the filter sheet, and the products that are left. */
export function useProductFilters(products: ProductsData, entity: string | undefined) {
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState("");
  const [chosen, setChosen] = useState(nothing);
  const [applied, setApplied] = useState({ searchTerm: "" });
  const kind = useMemo(() => kindOfEntity(entity, products), [entity, products]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is chosen counts once it is applied
  const lists = useMemo(
    () => narrowProducts(products, { ...chosen, ...applied, kind }),
    [products, kind, applied],
  );
  const apply = (searchTerm: string) => {
    setText(searchTerm);
    setApplied({ searchTerm });
    setOpen(false);
  };
  return {
    ...chosen,
    isOpen,
    text,
    kind,
    lists,
    isAnyChosen: Boolean(text || chosen.tags.length || chosen.paymentModes.length),
    setText,
    open: () => setOpen(true),
    close: () => setOpen(false),
    toggleTag: (tag: string) => setChosen({ ...chosen, tags: toggled(chosen.tags, tag) }),
    togglePaymentMode: (mode: CoursePaymentMode) =>
      setChosen({ ...chosen, paymentModes: toggled(chosen.paymentModes, mode) }),
    apply: () => apply(text.trim() ? text : ""),
    clear: () => {
      setChosen(nothing);
      apply("");
    },
  };
}
export type ProductFilters = ReturnType<typeof useProductFilters>;
