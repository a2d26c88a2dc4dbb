import type { SchoolConfiguration } from "@/core/config";
import { connect } from "@/core/store";
import { Pellumo } from "./Pellumo";
import type { InstituteChoiceProps } from "./useInstituteChoice";
import { Welcome } from "./Welcome";

const Chooser = connect("doSigninUser", "doSendNavChangeEvent", "selectNetworkReturnedAt", Pellumo);

interface PellumoStartUpProps extends Omit<InstituteChoiceProps, "doSigninUser"> {
  /** The configuration of the institute whose welcome page is shown. False if no welcome page is shown. */
  schoolConfigData: SchoolConfiguration | false;
}

/** Lets a learner without an institute choose one, and then shows the welcome page. */
export default function PellumoStartUp({ schoolConfigData, ...props }: PellumoStartUpProps) {
  return schoolConfigData ? <Welcome configuration={schoolConfigData} /> : <Chooser {...props} />;
}
