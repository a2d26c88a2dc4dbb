import { useIsFocused } from "@react-navigation/native";
import { useMemo } from "react";
import { type PageRoute, SchoolPage, type WebviewConfigProps, withWebviewConfigProps } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";

type BatchPageProps = { route?: PageRoute<"batchDashboard"> };

const BatchDashboard = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

const style = { flex: 1 } as const;

/**
 * The web classroom's page about a batch. It ends when another screen covers it, and loads anew on the way back, with
 * what has changed meanwhile.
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
