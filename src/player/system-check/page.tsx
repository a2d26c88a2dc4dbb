import { navigationGate, type PageProps } from "@/navigation";
import { SystemConfigurationCheck } from "@/support";
import { templateSelector } from "@/ui-mobile/templates";
import { TestVideo } from "./TestVideo";

const Screen = templateSelector("SystemConfigurationCheck", { default: SystemConfigurationCheck });

/** Page that checks why lessons don't play. Its test video uses the same player as the lessons. */
export default navigationGate<PageProps<"systemConfigurationCheckPage">>(() => (
  <Screen TestVideo={TestVideo} />
));
