import { useEffect } from "react";
import { useAppStore } from "@/core/store";
import type { PageProps } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { followLink } from "./followLink";

/** Finds and opens the target of a link. Until then, the learner only sees a loading indicator. */
export default function DeepLinkAndPush({ navigation, route: { params } }: PageProps<"deeplinkPush">) {
  const store = useAppStore();
  // New parameters mean a new link, even if this screen was still open.
  useEffect(() => followLink(params?.navigateUrl, store, navigation), [params, store, navigation]);
  return <Loading size="medium" status="primary" />;
}
