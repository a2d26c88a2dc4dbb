export { SignedInSince, useNewSignIn } from "./newSignIn";
export { PageOwner, useIsOwnerHere } from "./pageOwner";
export { type Refusal, useCall } from "./useCall";
export { type Pages, useFurtherPages } from "./useFurtherPages";
export { useKeptForm } from "./useKeptForm";
export { forgetSendings, isBeingSent, sendingOf, useKeptSending } from "./useKeptSending";
export { type SendResult, useSending } from "./useSending";
export { type SendChange, useShownFlag } from "./useShownFlag";
export { DOUBLE_TAP_MS, useSingleTap, watchTaps } from "./useSingleTap";
