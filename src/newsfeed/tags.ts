/*
 * Holds the action names, the address and the content types for tags, and turns the server's
 * answer into the shape that the state uses.
 */
import { urls } from "@/core/constants";
import { entriesOf } from "@/core/utils";
import type { Tags } from "./models";

export const tagActions = Object.freeze({
  TAGS_FETCH_REQUEST: "@tag/tagsFetchRequest",
  TAGS_FETCH_SUCCESS: "@tag/tagsFetchSuccess",
  TAGS_FETCH_FAILURE: "@tag/tagsFetchFailure",
} as const);

export const API_URLS = Object.freeze({ TAG_API: `${urls.API_BASE_URL}/learner/v10/tags` });

export const tagContentType = Object.freeze({ POST: 0, PRODUCT: 1, LESSON: 2 } as const);

export interface TagsAnswer {
  tags?: { id: number; title: string }[] | null;
}

/**
 * Keeps the server's order in `tagIds` and allows lookup by id in `tags`. If an id occurs twice,
 * it stays twice in `tagIds`, and the later title wins in `tags`.
 */
export function setTags(answer: TagsAnswer | null): Tags {
  const tags = entriesOf(answer?.tags);
  return {
    tagIds: tags.map(({ id }) => id),
    tags: Object.fromEntries(tags.map(({ id, title }) => [id, { id, title }])),
  };
}
