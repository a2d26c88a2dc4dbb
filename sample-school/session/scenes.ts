/*
 * Replaces the version limits or the place in `school.session` with other constants; both update
 * scenes set the same field, so the later one wins.
 */
import type { Scene } from "../kernel/scenes";
import { places, versionBounds } from "./data";

export const sessionScenes: Scene[] = [
  {
    name: "optional-update",
    shows: "a newer app is offered",
    set: (school) => {
      school.session.versions = versionBounds.updateOffered;
    },
  },
  {
    name: "forced-update",
    shows: "the running app is too old",
    set: (school) => {
      school.session.versions = versionBounds.updateForced;
    },
  },
  {
    name: "abroad",
    shows: "the viewer is in Lisbon and pays in euros",
    set: (school) => {
      school.session.place = places.lisbon;
    },
  },
];
