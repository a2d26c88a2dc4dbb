import { run } from "@/core/app-state";
import { fetchStatus, notifications } from "@/core/constants";
import type { Action, ActionContext } from "@/core/store";
import type { authourApiAtions as authors, faqApiAtions as faq } from "../constants";

interface ListKind<Held> {
  url: string;
  /** The actions of the request, its success and its failure. */
  types: readonly [
    request: typeof authors.AUTHOR_API_REQUEST | typeof faq.FAQ_API_REQUEST,
    success: typeof authors.AUTHOR_API_SUCCESS | typeof faq.FAQ_API_SUCCESS,
    failure: typeof authors.AUTHOR_API_FAILURE | typeof faq.FAQ_API_FAILURE,
  ];
  read: (entries: Action["response"][]) => Partial<Held>;
}

const { USER_SIGNEDIN, USER_SIGNEDOUT, CLEAR_CACHE } = notifications;
const endings: readonly string[] = [USER_SIGNEDIN, USER_SIGNEDOUT, CLEAR_CACHE];

/** Lists of what belongs to a product, such as its authors, held by the product's id. */
export function productLists<Held extends object>({ url, types, read }: ListKind<Held>) {
  const [request, success, failure] = types;
  return {
    reduce(all: Record<number, Held>, { type, courseId, response, error }: Action): Record<number, Held> {
      const set = (held: object) => ({ ...all, [courseId]: held as Held });
      if (type === request) return set({ fetchStatus: fetchStatus.IN_PROGRESS });
      if (type === failure) return set({ fetchStatus: fetchStatus.FAILED, error });
      if (type === success) {
        const status = { lastFetchTime: Date.now(), fetchStatus: fetchStatus.SUCCESS, error: null };
        return set({ ...read(response), ...status });
      }
      return endings.includes(type) ? {} : all;
    },
    fetch: (courseId: number) => (context: ActionContext) =>
      run(context, {
        start: { type: request, courseId },
        key: courseId,
        place: courseId,
        audience: "everyone",
        request: () => context.httpApi.get(url, { course_id: courseId }),
        succeed: (response) => ({ type: success, response, courseId }),
        fail: (error) => ({ type: failure, courseId, error }),
      }),
  };
}
