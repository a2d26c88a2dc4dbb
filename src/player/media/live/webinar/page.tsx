/*
 * Converts the join URL of a webinar into a path on the school's site and shows that page. Without
 * such a path, the screen hands the URL over, goes back and renders nothing.
 */
import { useEffect, useState } from "react";
import { openExternal } from "@/core/links";
import {
  navigateBack,
  type PageRoute,
  SchoolPage,
  type WebviewConfigProps,
  withWebviewConfigProps,
} from "@/navigation";
import { readJoinAddress, webinarPathOf } from "../joinAddress";

const Page = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

/** Live webinar on the school's web page. URLs in an unknown format open in the browser. */
export default function LiveWebinarWebView({ route }: { route: PageRoute<"liveWebinar"> }) {
  const joinUrl = route.params?.liveWebinarJoinUrl ?? "";
  // Kept in state so that the component type stays the same, otherwise each render would load the
  // page again.
  const [Webinar] = useState(() => {
    const address = readJoinAddress(joinUrl);
    const path = webinarPathOf(address);
    return path && { View: withWebviewConfigProps(Page, path, address.query) };
  });
  useEffect(() => {
    if (Webinar) return;
    void openExternal(joinUrl);
    navigateBack();
  }, [Webinar, joinUrl]);
  return Webinar ? <Webinar.View route={route} /> : null;
}
