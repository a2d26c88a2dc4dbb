import { useIsFocused } from "@react-navigation/native";
import { type ReactElement, Suspense } from "react";
import { navigatorScreens } from "@/core/constants";
import { getScreenOptions } from "@/navigation";
import { ScreenEntry } from "@/platform/screen-entry";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { PageInFront } from "@/ui-mobile/overlay";
import { isNobodysPage, LearnersPage } from "./LearnersPage";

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

/**
 * For the screens of tabs and drawers, which stay as long as the app. A navigator reuses what it noted about a screen
 * that did not change, and each note holds on to the notes before it: without an end, as the learner goes to and fro.
 * The header's style, of no use here, is never the same one, so that all notes are new.
 */
export const stayingScreenOptions = () => ({ headerShown: false, headerStyle: {} });

const StackPage = ({ children }: { children: ReactElement }) => (
  <PageInFront value={useIsFocused()}>{pageLayout({ children })}</PageInFront>
);

/** For the screens of the stack, most of which move in when they open. */
export const stackLayout = ({ children, route }: { children: ReactElement; route: { name: string } }) => {
  const ready = <StackPage>{children}</StackPage>;
  const page = isNobodysPage(route.name) ? ready : <LearnersPage>{ready}</LearnersPage>;
  const isStill = route.name === navigatorScreens.DASHBOARD || getScreenOptions(route.name).animation;
  return isStill ? page : <ScreenEntry>{page}</ScreenEntry>;
};
