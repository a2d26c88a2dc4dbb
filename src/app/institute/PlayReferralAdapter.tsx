import { Component, type ComponentType } from "react";
import { playStoreReferralPresistKey } from "@/core/constants";
import { persist } from "@/core/storage";
import { referrer } from "@/platform/referrer";
import { parseQueryString, type Referral } from "./invitation";

/** Filled when the app store has answered, and emptied by whoever uses it. */
export interface PlayStoreReferral {
  current: Referral;
  /** Settles once it is known what there is. */
  isRead: Promise<void>;
}

/** The store is asked once for each installation; after a failure the next start asks again. */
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

/** Gives a component what led to the installation. */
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
