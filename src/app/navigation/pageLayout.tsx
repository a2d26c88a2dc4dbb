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

/** Shown while a page's code is loading. */
const PageLoading = () => (
  <Layout level="4" style={style}>
    <Loading status="primary" size="medium" />
  </Layout>
);

export const pageLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<PageLoading />}>{children}</Suspense>
);

/**
 * Options for the screens of tabs and drawers, which stay mounted as long as the app runs. If the options of a screen
 * are unchanged, the navigator memoises values for it, and every memoised value keeps a reference to the previous one,
 * which leaks memory. A new `headerStyle` object on each call prevents this. The style has no visible effect, because
 * the header is hidden.
 */
export const stayingScreenOptions = () => ({ headerShown: false, headerStyle: {} });

const StackPage = ({ children }: { children: ReactElement }) => (
  <PageInFront value={useIsFocused()}>{pageLayout({ children })}</PageInFront>
);

export const stackLayout = ({ children, route }: { children: ReactElement; route: { name: string } }) => {
  const ready = <StackPage>{children}</StackPage>;
  const page = isNobodysPage(route.name) ? ready : <LearnersPage>{ready}</LearnersPage>;
  const isStill = route.name === navigatorScreens.DASHBOARD || getScreenOptions(route.name).animation;
  return isStill ? page : <ScreenEntry>{page}</ScreenEntry>;
};
