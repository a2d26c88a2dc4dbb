import { safeDecodeURIComponent, safeJsonParse } from "@/core/utils";

/** What a page about a batch was opened with, whether by the app or by a link. */
export interface BatchPageParams {
  filters?: unknown[] | null;
  search?: unknown;
  sort?: unknown;
  pagination?: { pageNumber?: number; perPage?: number } | null;
  startDate?: string;
  endDate?: string;
}

const asJson = ["filters", "search", "sort", "pagination"];
const asText = ["startDate", "endDate", "defaultStart", "defaultEnd"];

function decode(name: string, value: unknown): unknown {
  if (typeof value !== "string") return value;
  if (asJson.includes(name)) return safeJsonParse(safeDecodeURIComponent(value));
  return asText.includes(name) ? safeDecodeURIComponent(value) : value;
}

export const getQueryParams = (params: Readonly<Record<string, unknown>>): BatchPageParams =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, decode(name, value)]));

function pageOf({ pagination }: BatchPageParams) {
  const { pageNumber, perPage } = pagination ?? {};
  return pageNumber && perPage ? { page: pageNumber, per_page: perPage } : {};
}

/** A list of filters goes as a list, one with a search in it as text. */
function filtersOf({ filters, search }: BatchPageParams) {
  const list = Array.isArray(filters) ? filters : [];
  if (search) return JSON.stringify([...list, search]);
  return list.length ? list : JSON.stringify(list);
}

export const getScheduleParams = (params: BatchPageParams) => ({
  filters: filtersOf(params),
  ...(params.startDate && { start_date: params.startDate }),
  ...(params.endDate && { end_date: params.endDate }),
  ...(params.sort ? { sort: params.sort } : {}),
  ...pageOf(params),
});

/** Of members and leaderboards, which know no filter but the search. */
export const getMembersRefetchParams = (params: BatchPageParams) => ({
  filters: filtersOf({ search: params.search }),
  ...pageOf(params),
});
