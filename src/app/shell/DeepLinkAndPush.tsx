import { useEffect } from "react";
import { useAppStore } from "@/core/store";
import type { PageProps } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { followLink } from "./followLink";

/** Every link that opens a screen passes through here; the learner sees no more than a moment's waiting. */
export default function DeepLinkAndPush({ navigation, route: { params } }: PageProps<"deeplinkPush">) {
  const store = useAppStore();
  // New parameters are a new link, also when the screen was still open.
  useEffect(() => followLink(params?.navigateUrl, store, navigation), [params, store, navigation]);
  return <Loading size="medium" status="primary" />;
}
