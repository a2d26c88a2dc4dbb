import { run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { newsfeedPaths } from "@/core/constants";
import type { ActionContext } from "@/core/store";
import type { postTypeBundleActions, promoBundleActions } from "./constants";
import type { PostTypesAnswer } from "./posts";

type PostTypesActions = typeof postTypeBundleActions | typeof promoBundleActions;

/**
 * Fetches the post types for one of the two widgets that need them. `requestType` names the widget, so that its
 * request isn't dropped as a duplicate of the other widget's request.
 */
export const fetchPostTypes = (context: ActionContext, actions: PostTypesActions, requestType: string) =>
  run<PostTypesAnswer>(context, {
    start: { type: actions.POST_TYPES_WIDGET_FETCH_REQUEST },
    key: "all",
    audience: "everyone",
    request: () =>
      context.httpApi.get(newsfeedPaths.NEWSFEED_POST_TYPES_API, {
        school_id: getCustomerConfig().SCHOOL_ID,
        requestType,
      }),
    succeed: (data) => ({ type: actions.POST_TYPES_WIDGET_FETCH_SUCCESS, data }),
    fail: (data) => ({ type: actions.POST_TYPES_WIDGET_FETCH_FAILURE, data }),
  });
