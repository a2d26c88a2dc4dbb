/*
 * Shows the learner's referral code with ways to copy and share it, the rewards earned so far and
 * instructions for inviting friends. The referral data, its fetch status and its error come from
 * the store, and the status decides between the content, an error page and a loading indicator.
 * `Invitation` receives the data and splits it among the smaller components, which don't read the
 * store themselves.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { Button, type SlotProps, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ReferralData } from "../models";
import { CopyCode } from "./CopyCode";
import { InvitationsReport, TotalRewards } from "./Rewards";
import { shareInvitation } from "./shareInvitation";

const ShareIcon = ({ style }: SlotProps) => <Icon name={iconConstants.share} style={style} />;

/**
 * The number before each step is its position plus one, so "inviteFaqs.1" at index 0 becomes "1. "
 * and its text. A new step needs its key in this list as well as a translation.
 */
function Instructions() {
  const { t } = useTranslation("invite");
  return (
    <View style={styles.steps}>
      <Text category="h6" role="heading">
        {t("howToInviteHeading")}
      </Text>
      {(["inviteFaqs.1", "inviteFaqs.2", "inviteFaqs.3"] as const).map((step, index) => (
        <Text key={step} appearance="hint">{`${index + 1}. ${t(step)}`}</Text>
      ))}
    </View>
  );
}

/**
 * Any field may be missing here, because the screen passes an empty object when the store holds no
 * data. Without a code, the copy card and the share button give way to a hint, while the rewards
 * and the instructions stay visible.
 */
function Invitation({ referral }: { referral: Partial<ReferralData> }) {
  const { t } = useTranslation("invite");
  // Held in a constant so that TypeScript still knows inside `onPress` that the code isn't null.
  const { referralCode } = referral;
  return (
    <PageScroll column="form" contentContainerStyle={styles.body}>
      {referralCode ? (
        <>
          <CopyCode referralCode={referralCode} />
          <Button
            size="medium"
            text={t("share&Invite")}
            accessoryLeft={ShareIcon}
            onPress={() => shareInvitation(referralCode)}
          />
        </>
      ) : (
        <Text appearance="hint">{t("noReferralCode")}</Text>
      )}
      <TotalRewards creditsEarned={referral.creditsEarned} />
      <InvitationsReport numberOfReferrals={referral.numberOfReferrals} />
      <Instructions />
    </PageScroll>
  );
}

export function InviteAndEarn1() {
  const { t } = useTranslation("invite");
  const store = useStore("selectReferralData", "selectReferralFetchStatus", "selectReferralDataError");
  // A status other than success or failure ends in the loading indicator, which includes the time
  // before a request has begun.
  const { referralFetchStatus: status } = store;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("invite&Earn")} navigationAction={navigateBack} />
      {status === fetchStatus.SUCCESS ? (
        <Invitation referral={store.referralData ?? {}} />
      ) : status === fetchStatus.FAILED ? (
        <ErrorComponent
          errorBody={store.referralDataError?.errorMessage}
          refresh={retryOf(store.referralDataError)}
        />
      ) : (
        <Loading size="small" status="primary" useThemeBackground />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 20 },
  steps: { gap: 8 },
});
