import { navigationGate, type PageRoute, SchoolPage } from "@/navigation";
import { SecureTest } from "../../secure-mode";
import { useTestPage } from "../useTestPage";
import { testAddress } from "./address";

interface TestPlayerProps {
  route: PageRoute<"testPlayer" | "solutionPlayer">;
  /** True if the phone must be muted and the app pinned during the test. No caller sets this yet. */
  isSecureTest?: boolean;
}

/** Embeds the school's web page on which the learner takes a test or sees its solutions. */
function TestPlayer({ route, isSecureTest = false }: TestPlayerProps) {
  const page = useTestPage({ ...testAddress(route.params ?? {}), changesCourse: true });
  const paper = <SchoolPage {...page} hearsOfBackground />;
  return isSecureTest ? <SecureTest>{paper}</SecureTest> : paper;
}

export default navigationGate(TestPlayer);
