/*
 * Keeps the filter state of the product page and derives the matching lists from it. Text and
 * chips change at once, but alone they don't recompute `lists`; `apply` does that by replacing
 * `applied`.
 */
import { useMemo, useState } from "react";
import type { CoursePaymentMode } from "@/core/enums";
import type { ProductsData } from "../../models/products";
import { kindOfEntity, type Narrowing, narrowProducts } from "../narrowProducts";

interface Chosen {
  tags: readonly string[];
  paymentModes: readonly CoursePaymentMode[];
}
type Category = NonNullable<Narrowing["category"]> & { id: number };
const nothing: Chosen = { tags: [], paymentModes: [] };

/**
 * Returns a new array and leaves the old one unchanged: "maths" added to [] gives ["maths"], and
 * toggled again gives [].
 */
const toggled = <Item>(items: readonly Item[], item: Item) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

/** The filters that the learner has set, and the products that match them. */
export function useProductFilters(products: ProductsData, entity: string | undefined) {
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState("");
  const [chosen, setChosen] = useState(nothing);
  // An object rather than a string, so that applying the same text again still changes the
  // reference and recomputes `lists` with newly chosen tags.
  const [applied, setApplied] = useState({ searchTerm: "" });
  const [category, setCategory] = useState<Category>();
  const kind = useMemo(() => kindOfEntity(entity, products), [entity, products]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: selected filters only count after they were applied
  const lists = useMemo(
    () => narrowProducts(products, { ...chosen, ...applied, kind, category }),
    [products, kind, applied, category],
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
    category,
    /** Pressing the selected category again clears the filter. */
    toggleCategory: ({ item }: { item?: Category }) =>
      setCategory((last) => (item?.id === last?.id ? undefined : item)),
    isAnyChosen: Boolean(text || chosen.tags.length || chosen.paymentModes.length),
    setText,
    open: () => setOpen(true),
    close: () => setOpen(false),
    toggleTag: (tag: string) => setChosen({ ...chosen, tags: toggled(chosen.tags, tag) }),
    togglePaymentMode: (mode: CoursePaymentMode) =>
      setChosen({ ...chosen, paymentModes: toggled(chosen.paymentModes, mode) }),
    // Text made up of spaces counts as no search and empties the field. Other text is kept as
    // typed, including outer spaces.
    apply: () => apply(text.trim() ? text : ""),
    // React batches these updates, so `lists` is recomputed once, with the choices already
    // emptied.
    clear: () => {
      setChosen(nothing);
      apply("");
    },
  };
}
export type ProductFilters = ReturnType<typeof useProductFilters>;
