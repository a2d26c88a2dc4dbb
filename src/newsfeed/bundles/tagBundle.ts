import { type Bundle, stateBundle } from "@/core/store";
import type { Tags } from "../models";

declare global {
  interface StoreStates {
    tagData: { tagsList: Tags };
  }
  interface StoreSelectors {
    selectTagsList: Tags;
  }
}

const noTags: Tags = { tagIds: [], tags: {} };

/** Tags of posts. */
export const tagData: Bundle = {
  ...stateBundle("tagData", { tagsList: noTags }),
  selectTagsList: (state) => state.tagData.tagsList,
};
