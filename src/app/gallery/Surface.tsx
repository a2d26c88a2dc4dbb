import type { ReactNode } from "react";
import { Layout } from "@/ui-mobile/layout";

/** The background of a card, for components that the app shows on cards. */
export const Surface = ({ children }: { children: ReactNode }) => (
  <Layout style={{ padding: 12, borderRadius: 8 }}>{children}</Layout>
);
