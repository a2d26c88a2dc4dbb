import { useMemo, useState } from "react";
import { useStore } from "@/core/store";
import { findBuyer, keepBuyer } from "../payment/buyerRecord";
import { type BuyerField, type BuyerInput, type BuyerNeeds, checksFor, toSentMobile } from "./buyerChecks";

/**
 * The initial values of the form. Values from the learner's profile override those from an earlier purchase, and can't
 * be edited.
 */
function start(profile: Partial<Record<BuyerField, string | null>>, isSignedIn: boolean): BuyerInput {
  const kept = findBuyer();
  return {
    name: profile.name || kept.name || "",
    email: profile.email || kept.email || "",
    mobile: "",
    gstState: isSignedIn ? undefined : kept.address,
    pan: profile.pan || (isSignedIn ? "" : kept.pan) || "",
    dob: profile.dob || (isSignedIn ? "" : kept.dob) || "",
  };
}

function useProfile() {
  const store = useStore(
    "selectSharedIsUserLoggedIn",
    "selectSharedUserName",
    "selectSharedUserEmail",
    "selectSharedUserMobileNum",
    "selectSharedUserPan",
    "selectSharedUserDob",
  );
  const isSignedIn = store.sharedIsUserLoggedIn;
  const profile = {
    name: store.sharedUserName,
    email: store.sharedUserEmail,
    mobile: store.sharedUserMobileNum,
    pan: store.sharedUserPan,
    dob: store.sharedUserDob,
  };
  return { isSignedIn, profile: isSignedIn ? profile : ({} as Partial<typeof profile>) };
}

/** The state of the form with the buyer's details, which are stored on the phone for the next purchase. */
export function useBuyerDetails(needs: BuyerNeeds, firstCountry: string) {
  const { isSignedIn, profile } = useProfile();
  const [buyer, setBuyer] = useState(() => start(profile, isSignedIn));
  const [faults, setFaults] = useState<Partial<Record<BuyerField, boolean>>>({});
  const toSent = (from: BuyerInput) => toSentMobile(from, profile.mobile, firstCountry);
  const checks = checksFor(needs, toSent);
  const { isPanNeeded } = needs;

  const keep = ({ name, email, mobile, gstState, pan, dob }: BuyerInput) =>
    keepBuyer({ name, email, mobile, address: gstState, pan: isPanNeeded ? pan : undefined, dob });
  const judge = (from: BuyerInput, fields: readonly BuyerField[]): boolean => {
    const refused = fields.filter((field) => !checks[field](from));
    setFaults((now) => ({
      ...now,
      ...Object.fromEntries(fields.map((field) => [field, refused.includes(field)])),
    }));
    if (refused.length < fields.length) keep(from);
    return refused.length === 0;
  };
  return {
    buyer,
    faults,
    isLocked: useMemo(
      () => (field: BuyerField) => Boolean(profile[field as keyof typeof profile]),
      [profile],
    ),
    profileMobile: profile.mobile,
    type: (change: Partial<BuyerInput>) => setBuyer((now) => ({ ...now, ...change })),
    /** Validates a field when it loses the focus. */
    leave: (field: BuyerField) => void judge(buyer, [field]),
    /** Changes and validates a field whose value is picked from a list. */
    choose: (field: BuyerField, change: Partial<BuyerInput>) => {
      const next = { ...buyer, ...change };
      setBuyer(next);
      judge(next, [field]);
    },
    areAllProper: () => judge(buyer, ["name", "email", "mobile", "gstState", "pan", "dob"]),
    sentMobile: toSent(buyer),
  };
}

export type BuyerForm = ReturnType<typeof useBuyerDetails>;
