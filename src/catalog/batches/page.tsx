import { useIsFocused } from "@react-navigation/native";
import { useMemo } from "react";
import { type PageRoute, SchoolPage, type WebviewConfigProps, withWebviewConfigProps } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";

type BatchPageProps = { route?: PageRoute<"batchDashboard"> };

const BatchDashboard = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

const style = { flex: 1 } as const;

/**
 * Shows the page of a batch (a group of learners) from the school's website. The web view is closed while
 * another screen covers it, and loaded again when the learner comes back, so that it shows recent changes.
 */
export default function ModifiedWebView({ route }: BatchPageProps) {
  const isInFront = useIsFocused();
  const name = encodeURIComponent(String(route?.params?.courseSeo ?? ""));
  const Page = useMemo(
    () =>
      isInFront ? withWebviewConfigProps<BatchPageProps>(BatchDashboard, `/learn/batch/${name}`) : undefined,
    [isInFront, name],
  );
  return Page ? <Page route={route} /> : <Layout level="2" style={style} />;
}
