import { navigationGate, type PageRoute, SchoolPage } from "@/navigation";
import { SecureTest } from "../../secure-mode";
import { useTestPage } from "../useTestPage";
import { testAddress } from "./address";

interface TestPlayerProps {
  route: PageRoute<"testPlayer" | "solutionPlayer">;
  /** The phone is locked for the test. No test asks for it yet. */
  isSecureTest?: boolean;
}

/** A test, taken in the school's web classroom. */
function TestPlayer({ route, isSecureTest = false }: TestPlayerProps) {
  const page = useTestPage({ ...testAddress(route.params ?? {}), changesCourse: true });
  const paper = <SchoolPage {...page} hearsOfBackground />;
  return isSecureTest ? <SecureTest>{paper}</SecureTest> : paper;
}

export default navigationGate(TestPlayer);
