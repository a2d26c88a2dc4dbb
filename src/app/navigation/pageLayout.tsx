import { type ReactElement, Suspense } from "react";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";

const style = { flex: 1 } as const;

/** Stands in while a page's code loads. */
const PageLoading = () => (
  <Layout level="4" style={style}>
    <Loading status="primary" size="medium" />
  </Layout>
);

export const pageLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<PageLoading />}>{children}</Suspense>
);
