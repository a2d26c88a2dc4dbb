import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import {
  forgetInstitute,
  getCustomerConfig,
  getPersistedPellumoInstituteId,
  type SchoolConfiguration,
  setColorModeToPersist,
} from "@/core/config";
import { PELLUMO_CONFIG_ERROR_MSG } from "@/core/constants";
import { getLightColorTheme, type TavoroContext } from "@/ui-mobile/theme";
import { type Appearance, appearanceOf, isDarkAtStart, withColorMode, withMembers } from "./appearance";
import { applyConfiguration, isRefusal, loadSchool } from "./loadSchool";
import { readPrepared } from "./prepared";
import { readStoredColorMode, readStoredConfiguration } from "./stored";

interface SchoolState extends Appearance {
  /** True if a configuration is applied, so that the app can be rendered. */
  isSchoolConfigFetched: boolean;
  /**
   * The id of the school that must be loaded before the app can be rendered. 0 is the school that the app was built
   * for. Null if no school has to be loaded, or if the learner has to choose one first.
   */
  schoolToLoad: number | null;
  pellumoInstituteId: number | null;
}

/** The state if no usable configuration is stored. */
const waiting = (isDarkMode = false): SchoolState => ({
  isSchoolConfigFetched: false,
  schoolToLoad: getCustomerConfig().IS_PELLUMO_APP ? getPersistedPellumoInstituteId() : 0,
  pellumoInstituteId: null,
  kittenTheme: getLightColorTheme(),
  tavoroContext: { isDarkMode },
});

/** The state for the first render. With a stored configuration it is complete and needs no request. */
function readStart(): SchoolState {
  const stored = readStoredColorMode();
  try {
    const prepared = readPrepared();
    const configuration = prepared?.configuration ?? readStoredConfiguration();
    if (!configuration) return waiting(stored);
    applyConfiguration(configuration);
    return {
      ...appearanceOf(configuration, isDarkAtStart(configuration, stored), prepared?.themes),
      isSchoolConfigFetched: true,
      schoolToLoad: null,
      pellumoInstituteId: null,
    };
  } catch (error) {
    console.log("Error: Parsing persisted schoolConfig", error);
    return waiting(stored);
  }
}

const shown = (configuration: SchoolConfiguration): SchoolState => ({
  ...appearanceOf(configuration, isDarkAtStart(configuration)),
  schoolToLoad: null,
  isSchoolConfigFetched: true,
  pellumoInstituteId: configuration.schoolData.school_id,
});

/**
 * The school that the app shows, its colours, and functions to change them. `onFetched` is awaited before a newly
 * fetched school is rendered.
 */
export function useSchool(onFetched?: () => unknown) {
  const [state, setState] = useState(readStart);
  const { schoolToLoad } = state;
  const isDarkMode = useRef(false);
  isDarkMode.current = Boolean(state.tavoroContext.isDarkMode);

  const getSchoolConfigData = useCallback(
    async (schoolId = 0, forInstituteChoice = false) => {
      const result = await loadSchool(schoolId, forInstituteChoice);
      if (isRefusal(result)) return result;
      await onFetched?.();
      setState(shown(result));
      return result;
    },
    [onFetched],
  );

  useEffect(() => {
    if (schoolToLoad === null) return;
    const isInstitute = Boolean(getCustomerConfig().IS_PELLUMO_APP);
    getSchoolConfigData(schoolToLoad, isInstitute)
      .then((result) => {
        if (!isRefusal(result)) return;
        // The school's server didn't respond. The institute stays stored for the next start, because the learner might
        // not remember the code of the institute.
        if (result.pellumoErrorMsg === PELLUMO_CONFIG_ERROR_MSG.NO_ANSWER)
          throw new Error("No configuration");
        // The school's server has rejected this institute. The app must not fall back to another school, so the learner
        // has to choose again.
        forgetInstitute();
        setState((now) => ({ ...now, schoolToLoad: null }));
      })
      // Throws the error while React renders, so that the error boundary catches it and offers to restart the app.
      .catch((error) =>
        setState(() => {
          throw error;
        }),
      );
  }, [schoolToLoad, getSchoolConfigData]);

  const actions = useMemo(
    () => ({
      changeTavoroContext: (tavoroContext: TavoroContext) => setState((now) => ({ ...now, tavoroContext })),
      resetKittenTheme: () =>
        setState((now) => ({ ...now, kittenTheme: getLightColorTheme(), pellumoInstituteId: null })),
      resetpellumoInstituteId: () => setState((now) => ({ ...now, pellumoInstituteId: null })),
      toggleDarkMode: (wantDark: boolean) => {
        if (wantDark === isDarkMode.current) return;
        setColorModeToPersist(wantDark);
        setState((now) => ({ ...now, ...withColorMode(now, wantDark) }));
      },
    }),
    [],
  );
  const tavoroContext = useMemo(
    () => withMembers(state.tavoroContext, actions),
    [state.tavoroContext, actions],
  );
  return { ...state, tavoroContext, getSchoolConfigData };
}
