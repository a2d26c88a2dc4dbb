import { navigationGate, type PageProps } from "@/navigation";
import { SystemConfigurationCheck } from "@/support";
import { templateSelector } from "@/ui-mobile/templates";
import { TestVideo } from "./TestVideo";

const Screen = templateSelector("SystemConfigurationCheck", { default: SystemConfigurationCheck });

/** Support's check of the device, with the player on which lessons failed. */
export default navigationGate<PageProps<"systemConfigurationCheckPage">>(() => (
  <Screen TestVideo={TestVideo} />
));
