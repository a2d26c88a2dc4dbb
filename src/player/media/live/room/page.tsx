/*
 * Shows a live class on the school's page and lets the screen rotate while it is open. The route
 * supplies the URL and the lesson id, and the learner's data is added from the store.
 */
import { useEffect, useState } from "react";
import { useAppStore } from "@/core/store";
import { type PageRoute, SchoolPage, type WebviewConfigProps, withWebviewConfigProps } from "@/navigation";
import { orientation } from "@/platform/orientation";
import { readJoinAddress, roomQueryOf } from "../joinAddress";

const Page = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

/** Live class in a web page of the school, in portrait or landscape. */
export default function SuperLiveWebView({ route }: { route: PageRoute<"superLive"> }) {
  const app = useAppStore();
  // Built once, because a new component type on each render would make React unmount the web page
  // and load it again. Later changes of the store therefore don't reach the query string.
  const [Room] = useState(() => {
    const { superLiveJoinUrl = "", playerProps } = route.params ?? {};
    const query = roomQueryOf(readJoinAddress(superLiveJoinUrl), {
      sharedIsUserLoggedIn: app.selectSharedIsUserLoggedIn(),
      sharedUserProfilePhoto: app.selectSharedUserProfilePhoto(),
      sharedWaterMarkMsg: app.selectSharedWaterMarkMsg(),
      sharedWaterMarkStatus: Boolean(app.selectSharedWaterMarkStatus()),
    });
    const path = `/learner/super-live/lesson/${playerProps?.currentLessonId}`;
    return { View: withWebviewConfigProps(Page, path, query) };
  });
  useEffect(() => {
    void orientation.lock("any");
    return () => void orientation.lock("portrait");
  }, []);
  return <Room.View route={route} />;
}
