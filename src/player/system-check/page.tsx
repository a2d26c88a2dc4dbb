import { navigationGate, type PageProps } from "@/navigation";
import { SystemConfigurationCheck } from "@/support";
import { templateSelector } from "@/ui-mobile/templates";
import { TestVideo } from "./TestVideo";

const Screen = templateSelector("SystemConfigurationCheck", { default: SystemConfigurationCheck });

/** System check for support. It tests the device with the same player that plays the lessons. */
export default navigationGate<PageProps<"systemConfigurationCheckPage">>(() => (
  <Screen TestVideo={TestVideo} />
));
