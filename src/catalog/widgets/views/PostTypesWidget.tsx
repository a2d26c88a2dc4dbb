/*
 * Chooses between a skeleton, nothing at all and the list of buttons, and turns each accepted
 * press into a navigate action for the widget's callback.
 */
import { widgetActionTypes } from "@/core/enums";
import { PostTypesSkeletonLoader } from "@/ui-mobile/skeletons";
import type { PostTypesWidgetParams } from "../../models/widgets";
import type { PressedPostType } from "../callbacks/useWidgetCallbacks";
import type { WidgetCallbacks, WidgetData } from "../models";
import { PostTypesList } from "./PostTypesList";

export interface PostTypesWidgetProps {
  data: WidgetData["POST_TYPES_WIDGET"] & { isNewsfeedFetchStatusInProgress?: boolean };
  callbacks?: WidgetCallbacks["POST_TYPES_WIDGET"];
  widgetDataParams?: PostTypesWidgetParams;
}

/** Buttons for the post types. Taps on them are ignored while the newsfeed is loading. */
export function PostTypesWidget({ data, callbacks, widgetDataParams }: PostTypesWidgetProps) {
  const { postTypesData, isLoading, isQrScannerEnabled, isNewsfeedFetchStatusInProgress } = data;
  if (isLoading) return <PostTypesSkeletonLoader />;
  // This check must follow the loading check, or a list that is still empty would hide the
  // skeleton.
  if (!postTypesData.length) return null;
  const press = (pressed: PressedPostType) => {
    if (!isNewsfeedFetchStatusInProgress) callbacks?.onPress(widgetActionTypes.NAVIGATE_ACTION, pressed);
  };
  // The named props come after the spread, so the live data wins if the widget's parameters
  // contain a prop of the same name.
  return (
    <PostTypesList
      {...widgetDataParams}
      newsfeedPostsTypes={postTypesData}
      isQrScannerEnabled={isQrScannerEnabled}
      disabled={isNewsfeedFetchStatusInProgress}
      onPress={press}
    />
  );
}
