/*
 * Offers named situations that put a running school into a certain state. Most overwrite fields of
 * the first demo account; the last two set values that concern the whole school.
 */
import type { Scene } from "../kernel/scenes";
import type { School } from "../school";
import type { Account } from "./data";

/**
 * Returns the function that applies the change later, when the scene is chosen. Fields that aren't
 * named keep their values, so scenes chosen one after another add up.
 */
const demoLearner = (change: Partial<Account>) => (school: School) => {
  Object.assign(school.accounts.list[0], change);
};

export const accountScenes: Scene[] = [
  {
    name: "new-learner",
    shows: "the demo learner has just signed up: nothing bought, profile and segment open",
    set: demoLearner({
      enrolment: 4,
      profileFilled: false,
      answers: {},
      segment: null,
      photo: "",
      mobile: "",
    }),
  },
  {
    name: "profile-pending",
    shows: "the demo learner is asked to fill the profile",
    set: demoLearner({ profileFilled: false, answers: {}, skipCount: 0 }),
  },
  {
    name: "profile-skipped-out",
    shows: "the demo learner has skipped the profile as often as allowed",
    set: demoLearner({ profileFilled: false, answers: {}, skipCount: 3 }),
  },
  {
    name: "segment-pending",
    shows: "the demo learner is asked to choose a segment",
    set: demoLearner({ segment: null }),
  },
  {
    name: "email-unconfirmed",
    shows: "the demo learner must confirm the e-mail address by code",
    set: demoLearner({ emailConfirmed: false }),
  },
  {
    name: "locked-school",
    shows: "the school is locked for all learners who sign in from now on",
    set: (school) => {
      school.accounts.isSchoolLocked = true;
    },
  },
  {
    name: "expired-tokens",
    shows: "everyone who is signed in now has to sign in again",
    // The limit includes the present millisecond, so a token issued within it is rejected too.
    set: (school, now) => {
      school.accounts.refusedUntil = now;
    },
  },
];
