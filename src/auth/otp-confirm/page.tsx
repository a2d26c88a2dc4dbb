/*
 * Connects the route to the verification screen. The code type from the route goes into
 * useOtpConfirm, whose data and callbacks then pass through the navigation gate to the template.
 */
import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { type OtpType, otpType } from "../constants";
import type { OtpConfirmProps } from "./models";
import { OtpVerification } from "./OtpVerification";
import { useOtpConfirm } from "./useOtpConfirm";

const OtpConfirm = templateSelector("OtpConfirm", { default: OtpVerification });

const Gated = navigationGate(({ data, callbacks }: OtpConfirmProps & { route: PageRoute<"otpConfirm"> }) => (
  <OtpConfirm data={data} callbacks={callbacks} />
));

/**
 * Route parameters can be strings, so the value is converted before the comparison. A missing or
 * unknown type gives 0, which counts as neither e-mail nor phone.
 */
const typeIn = (value: unknown): OtpType | 0 =>
  Object.values(otpType).find((type) => type === Number(value)) ?? 0;

/** Shown until the learner has confirmed their phone number or e-mail address with a code. */
export default function OtpConfirmScreen({ route }: { route: PageRoute<"otpConfirm"> }) {
  return <Gated route={route} {...useOtpConfirm(typeIn(route.params?.otpType))} />;
}
