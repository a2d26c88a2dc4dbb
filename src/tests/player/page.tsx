/*
 * Opens a test as a web page, with its address derived from the route.
 */
import { navigationGate, type PageRoute, SchoolPage } from "@/navigation";
import { useTestPage } from "../web/useTestPage";
import { testAddress } from "./address";

/** A test, taken in the school's web classroom. */
function TestPlayer({ route }: { route: PageRoute }) {
  // A route may come without parameters, so `testAddress` then gets an empty object.
  const page = useTestPage({ ...testAddress(route.params ?? {}), changesCourse: true });
  return <SchoolPage {...page} hearsOfBackground />;
}

export default navigationGate(TestPlayer);
