import { type SampleSchool, startSampleSchool } from "../../../sample-school";

let school: SampleSchool;

/** Starts the school that the test's build belongs to. Comes first: the app's modules read its addresses as they load. */
export async function startSchool(): Promise<SampleSchool> {
  school = await startSampleSchool();
  return school;
}

export const schoolBuild = {
  get buildValues() {
    return school.settings;
  },
};
