/*
 * Converts a search response into the `Hits` that the lists show. `toHit` renames the fields of
 * each raw hit, and `setSearchResult` joins the converted hits with the stored ones and works out
 * the page summary. It returns a new object and leaves the stored one unchanged.
 */
import type { Hit, Hits } from "../models/search";
import { PAGINATION_SIZE } from "./constants";

interface HitAnswer {
  _index: string;
  _source: {
    duration: number;
    thumbnail: string | null;
    school_id: number;
    product_id: number;
    short_desc: string | null;
    title: string;
    lesson_id: number;
    long_desc: string | null;
    product_type: number;
    seo_title: string;
    section_id: number;
    course_title: string;
    lesson_type: Hit["lessonType"];
    product_title: string;
    is_trial: boolean;
  };
}

export interface SearchAnswer {
  message: { hits: { hits: HitAnswer[]; total: { value: number } } };
}

/** The response to a search, together with its request. */
export interface SearchResult extends SearchAnswer {
  keyword: string;
  /** Counted from 1. Missing for the first page. */
  pageNumber?: number;
}

/**
 * A response without matches in the usual shape. Put through `setSearchResult` as a first page, it
 * gives no hits and 0 pages.
 */
export const noAnswer: SearchAnswer = { message: { hits: { hits: [], total: { value: 0 } } } };

const toHit = ({ _index, _source: found }: HitAnswer): Hit => ({
  searchType: _index,
  duration: found.duration,
  thumbnail: found.thumbnail,
  schoolId: found.school_id,
  productId: found.product_id,
  shortDesc: found.short_desc,
  title: found.title,
  lessonId: found.lesson_id,
  longDesc: found.long_desc,
  productType: found.product_type,
  seoTitle: found.seo_title,
  sectionId: found.section_id,
  courseTitle: found.course_title,
  lessonType: found.lesson_type,
  productTitle: found.product_title,
  isTrial: found.is_trial,
});

interface Stored {
  globalSearchData: Hits;
  keyword: string;
}

/** Further pages of the same search are added to the results. The results of a new search replace them. */
export function setSearchResult(result: SearchResult, { globalSearchData, keyword }: Stored): Hits {
  const { hits, total } = result.message.hits;
  const { pageNumber = 0 } = result;
  // Page 2 of "botany" is appended if "botany" is also the stored keyword. With another keyword,
  // or without a page number, the old hits are dropped.
  const isFurtherPage = pageNumber > 1 && result.keyword === keyword;
  // With 23 matches and 10 per page, the total is rounded up to 3 pages. A response without a page
  // number keeps the stored number, or 0 if there is none. Appended hits are not checked for
  // duplicates.
  return {
    hitsData: [...(isFurtherPage ? globalSearchData.hitsData : []), ...hits.map(toHit)],
    summary: {
      pageNumber: pageNumber >= 1 ? pageNumber : globalSearchData.summary.pageNumber || 0,
      totalMatchedPages: Math.ceil(total.value / PAGINATION_SIZE),
      totalMatchedRecords: total.value,
    },
  };
}
