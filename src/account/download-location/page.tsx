/*
 * Makes `DownloadLocationScreen` the default template of its page and wraps it in the navigation
 * gate.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { DownloadLocationScreen } from "./DownloadLocationScreen";

export default navigationGate<PageProps<"downloadLocation">>(
  templateSelector("DownloadLocation", { default: DownloadLocationScreen }),
);
