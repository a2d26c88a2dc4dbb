import { fetchStatus } from "@/core/constants";
import { LoadingLine } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import type { Load } from "../store/state";

/** Stands in place of posts or products while they load, or when loading has failed. */
export function MissingContent({ load, retry }: { load?: Load; retry: () => unknown }) {
  if (load?.status === fetchStatus.SUCCESS) return null;
  if (load?.status === fetchStatus.FAILED)
    return <ErrorComponent errorBody={load.error?.errorMessage} refresh={retry} />;
  return <LoadingLine />;
}
