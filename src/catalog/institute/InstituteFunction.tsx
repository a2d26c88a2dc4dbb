import { DrawerActions, useNavigation } from "@react-navigation/native";
import type { ComponentType } from "react";
import { navigatorScreens } from "@/core/constants";
import { useStore } from "@/core/store";
import { navigate, type PageRoute } from "@/navigation";
import { constructInstituteData, type InstituteCallbacks, type InstituteData } from "./InstituteUtils";

const navigateToNotifications = () => navigate(navigatorScreens.IN_APP_NOTIFICATIONS);

/** A page that was opened by a link isn't inside a drawer, so it has no menu. */
function useMenu(): (() => void) | undefined {
  const navigation = useNavigation();
  const isInDrawer = [navigation, navigation.getParent()].some((one) => one?.getState()?.type === "drawer");
  return isInDrawer ? () => navigation.dispatch(DrawerActions.toggleDrawer()) : undefined;
}

interface InstitutePageProps {
  data: InstituteData;
  callbacks: InstituteCallbacks;
  route?: PageRoute;
}

/** Connects the page about the school to its data and callbacks. */
export function InstituteFunction<Own extends { route?: PageRoute }>(
  Page: ComponentType<InstitutePageProps>,
) {
  const InstitutePageAdapter = ({ route }: Own) => {
    const store = useStore(
      "selectInstituteFetchStatus",
      "selectInstitutePageInfo",
      "selectInAppNotificationsLatestCount",
    );
    const callbacks = { onHandleMenu: useMenu(), navigateToNotifications };
    return <Page route={route} data={constructInstituteData(store)} callbacks={callbacks} />;
  };
  return InstitutePageAdapter;
}
