import { type ComponentType, type LazyExoticComponent, lazy } from "react";
import type { RegisteredRoute } from "@/navigation";
import { ComingPage } from "./ComingPage";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any> | LazyExoticComponent<ComponentType<any>>;

/** The page of each route. A page's code is loaded when it is first opened. */
const pages: Partial<Record<RegisteredRoute, Page>> = {};

export const pageOf = (route: RegisteredRoute): Page => pages[route] ?? ComingPage;
void lazy;
