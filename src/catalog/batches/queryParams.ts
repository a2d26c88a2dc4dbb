import { safeDecodeURIComponent, safeJsonParse } from "@/core/utils";

/** Route parameters for the page of a batch (a group of learners). They come from the app or from a link. */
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

/**
 * The server expects an array of filters. If there is a search text or no filter, the array must be JSON text.
 */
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

/** Parameters for lists of members and leaderboards. They support a search text, but no other filters. */
export const getMembersRefetchParams = (params: BatchPageParams) => ({
  filters: filtersOf({ search: params.search }),
  ...pageOf(params),
});
