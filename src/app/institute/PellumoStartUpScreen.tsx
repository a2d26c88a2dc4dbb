import { type ReactNode, Suspense, useEffect, useState } from "react";
import { getCustomerConfig, getPersistedPellumoInstituteId, type SchoolConfiguration } from "@/core/config";
import { splash } from "@/platform/splash";
import { lazyPage } from "../navigation/lazyPage";
import { loadLater } from "../navigation/loadLater";
import { PlayReferralAdapter, type PlayStoreReferral } from "./PlayReferralAdapter";
import type { InstituteChoiceProps } from "./useInstituteChoice";

// Loaded on demand, because the app for a single school never needs this page.
const PellumoStartUp = lazyPage(async () => ({ default: (await loadLater()).institutes() }));

interface StartUpProps extends Pick<InstituteChoiceProps, "getSchoolConfigData"> {
  playStoreReferralParams: PlayStoreReferral;
  children: ReactNode;
}

const lacksInstitute = () => Boolean(getCustomerConfig().IS_PELLUMO_APP) && !getPersistedPellumoInstituteId();

/** Replaces the app until the learner has chosen an institute. */
function StartUp({ children, ...chooser }: StartUpProps) {
  const [schoolConfigData, setSchoolConfigData] = useState<SchoolConfiguration | false>(false);
  // The institute is stored a moment before its welcome page is shown. Until then, this state keeps the app hidden.
  const [isChoosing, setChoosing] = useState(lacksInstitute);
  if (!isChoosing && lacksInstitute()) setChoosing(true);
  useEffect(() => splash.hide(), []);

  const setConfigData: InstituteChoiceProps["setConfigData"] = (configuration) => {
    setSchoolConfigData(configuration);
    setChoosing(false);
  };
  if (!schoolConfigData && !isChoosing) return children;
  return (
    <Suspense>
      <PellumoStartUp {...chooser} schoolConfigData={schoolConfigData} setConfigData={setConfigData} />
    </Suspense>
  );
}

export const PellumoStartUpScreen = PlayReferralAdapter(StartUp);
