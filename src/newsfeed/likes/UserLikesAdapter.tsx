/*
 * Gives a page the state of the learner's likes and the callbacks that change them, both taken
 * from the store. The page's own props pass through, but `userLikesData` and `userLikesCallbacks`
 * from here replace props of the same name.
 */
import { type ComponentType, type FunctionComponent, useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import {
  constructUserLikesData,
  type UserLikesCallbacks,
  type UserLikesData,
  userLikesCallbacks,
  userLikesNames,
} from "./userLikes";

export interface UserLikesProps {
  userLikesData: UserLikesData;
  userLikesCallbacks: UserLikesCallbacks;
}

/** Connects a page to the learner's likes. */
export function UserLikesAdapter<Props extends object>(
  Page: ComponentType<Props & Partial<UserLikesProps>>,
): FunctionComponent<Props> {
  const UserLikesAdapterComponent = (props: Props) => {
    const app = useAppStore();
    // Stays the same object as long as the store does. `Newsfeed` rebuilds its own callbacks
    // whenever this one changes.
    const callbacks = useMemo(() => userLikesCallbacks(app), [app]);
    const values = useStore(...userLikesNames);
    const data = useMemo(() => constructUserLikesData(values), [values]);
    return <Page {...props} userLikesData={data} userLikesCallbacks={callbacks} />;
  };
  return UserLikesAdapterComponent;
}
