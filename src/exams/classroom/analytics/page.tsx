import { navigationGate, type PageRoute, SchoolPage } from "@/navigation";
import { segment, useTestPage } from "../useTestPage";

/** Embeds the school's web page with the analytics of a test series. */
function TestAnalytics({ route }: { route: PageRoute<"testAnalytics"> }) {
  const { currentCourseSeo: series, currentBundleSeo: bundle } = route.params ?? {};
  const names = bundle && series ? `${segment(bundle)}/${segment(series)}` : segment(series);
  const page = useTestPage({ path: `/learn/home/${names}/analytics` });
  return <SchoolPage {...page} hearsOfBackground />;
}

export default navigationGate(TestAnalytics);
