import type { PageRoute } from "@/navigation";

/** Links bring texts where pages bring numbers, and anything where a text belongs. */
const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);

/** Which part of a list a page was opened for. */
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
