import type { ReactNode } from "react";
import { Layout } from "@/ui-mobile/layout";

/** A view with the same background colour as the app's screens. */
export const Container = ({ children }: { children?: ReactNode }) => <Layout level="4">{children}</Layout>;
