import type { ReactNode } from "react";
import { Layout } from "@/ui-mobile/layout";

/** A view with the background colour of screens. */
export const Container = ({ children }: { children?: ReactNode }) => <Layout level="4">{children}</Layout>;
