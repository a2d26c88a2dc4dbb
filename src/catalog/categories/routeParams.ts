import type { PageRoute } from "@/navigation";

/** Route parameters from a link can have any type, so anything other than text is ignored. */
const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);

/** Returns the route parameters that limit a page to one list of products, or to one section of a list. */
export function listFilterOf(route?: PageRoute) {
  const { entityFilter, sectionFilterKey, sectionFilterValue } = route?.params ?? {};
  return {
    entityFilter: textOf(entityFilter),
    sectionFilterKey: textOf(sectionFilterKey),
    sectionFilterValue: textOf(sectionFilterValue),
  };
}

export const headerOf = (route?: PageRoute) => textOf(route?.params?.header);

export function categoryOf(route?: PageRoute) {
  const { categoryId, categoryName, name, categoryCustomName, courseType } = route?.params ?? {};
  return {
    categoryId: Number(categoryId) || 0,
    categoryName: textOf(categoryName ?? name),
    categoryCustomName: textOf(categoryCustomName),
    courseType: Number(courseType) || undefined,
  };
}
