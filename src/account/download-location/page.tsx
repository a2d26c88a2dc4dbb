import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { DownloadLocationScreen } from "./DownloadLocationScreen";

export default navigationGate(templateSelector("DownloadLocation", { default: DownloadLocationScreen }));
