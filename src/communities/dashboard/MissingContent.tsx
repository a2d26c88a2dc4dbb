import { fetchStatus } from "@/core/constants";
import { LoadingLine } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import type { Load } from "../store/state";

/** Shows a loading state or an error with a retry button until posts or products have loaded. */
export function MissingContent({ load, retry }: { load?: Load; retry: () => unknown }) {
  if (load?.status === fetchStatus.SUCCESS) return null;
  if (load?.status === fetchStatus.FAILED)
    return <ErrorComponent errorBody={load.error?.errorMessage} refresh={retry} />;
  return <LoadingLine />;
}
