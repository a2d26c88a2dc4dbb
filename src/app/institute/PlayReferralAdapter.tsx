import { Component, type ComponentType } from "react";
import { playStoreReferralPresistKey } from "@/core/constants";
import { persist } from "@/core/storage";
import { referrer } from "@/platform/referrer";
import { parseQueryString, type Referral } from "./invitation";

/** The install referrer from the app store. */
export interface PlayStoreReferral {
  /** Empty until the app store has responded, and again after the app has used the referrer. */
  current: Referral;
  /** Resolves when the app store has responded or the request has failed. */
  isRead: Promise<void>;
}

/** Reads the install referrer once per installation. If that fails, the next start tries again. */
async function getPlayReferralParams(): Promise<Referral> {
  if (await persist.getValue(playStoreReferralPresistKey)) return {};
  try {
    const referral = parseQueryString(await referrer.read());
    await persist.setValue(playStoreReferralPresistKey, true);
    return referral;
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    console.log("Failed to get install referrer info!", code, message);
    return {};
  }
}

function startReading(): PlayStoreReferral {
  const referral: PlayStoreReferral = { current: {}, isRead: Promise.resolve() };
  referral.isRead = getPlayReferralParams().then((params) => {
    referral.current = params;
  });
  return referral;
}

/** Passes the app store's install referrer to a component. */
export function PlayReferralAdapter<Props extends { playStoreReferralParams: PlayStoreReferral }>(
  View: ComponentType<Props>,
) {
  return class PlayReferralComponent extends Component<Omit<Props, "playStoreReferralParams">> {
    readonly referralParams = startReading();
    override render() {
      const props = { ...this.props, playStoreReferralParams: this.referralParams };
      return <View {...(props as unknown as Props)} />;
    }
  };
}
