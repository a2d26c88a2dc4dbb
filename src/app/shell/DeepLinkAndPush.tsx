import { useEffect } from "react";
import { useAppStore } from "@/core/store";
import type { PageProps } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { followLink } from "./followLink";

/** Every link that opens a screen is resolved here. The learner only sees a short loading indicator. */
export default function DeepLinkAndPush({ navigation, route: { params } }: PageProps<"deeplinkPush">) {
  const store = useAppStore();
  // New parameters mean a new link, even if this screen was still open.
  useEffect(() => followLink(params?.navigateUrl, store, navigation), [params, store, navigation]);
  return <Loading size="medium" status="primary" />;
}
