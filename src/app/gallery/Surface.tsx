import type { ReactNode } from "react";
import { Layout } from "@/ui-mobile/layout";

/** The ground of cards, for what stands on them in the app. */
export const Surface = ({ children }: { children: ReactNode }) => (
  <Layout style={{ padding: 12, borderRadius: 8 }}>{children}</Layout>
);
