import type { SchoolConfiguration } from "@/core/config";
import { connect } from "@/core/store";
import { Pellumo } from "./Pellumo";
import type { InstituteChoiceProps } from "./useInstituteChoice";
import { Welcome } from "./Welcome";

const Chooser = connect("doSigninUser", "doSendNavChangeEvent", "selectNetworkReturnedAt", Pellumo);

interface PellumoStartUpProps extends Omit<InstituteChoiceProps, "doSigninUser"> {
  /** The institute that has just been connected. */
  schoolConfigData: SchoolConfiguration | false;
}

/** Leads a learner without an institute to one, and welcomes them there. */
export default function PellumoStartUp({ schoolConfigData, ...props }: PellumoStartUpProps) {
  return schoolConfigData ? <Welcome configuration={schoolConfigData} /> : <Chooser {...props} />;
}
