import { type Drawing, iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { Illustration } from "@/ui-mobile/images";
import { Layout } from "@/ui-mobile/layout";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { PanelFrame } from "./PanelFrame";

export interface PurchaseOverlayProps {
  /** True if the learner only has to enrol to open the lesson. False if the learner has to buy the course. */
  isTrialLesson: boolean;
  instalmentDueExpired?: boolean;
  /** True if the learner's access has expired. A message then replaces the offer to enrol or to buy. */
  isCourseExpired?: boolean;
  goBack: () => unknown;
  backTitle: string;
  lessonTitle?: string | null;
  onEnroll?: () => unknown;
  /** Illustration that is shown if there is enough space. */
  drawing?: Drawing;
}

const centred = { textAlign: "center" } as const;

/** Explains why the learner can't open a lesson, and offers to enrol or to buy the course. */
export function PurchaseOverlay(props: PurchaseOverlayProps) {
  const { isTrialLesson, instalmentDueExpired, goBack, backTitle, lessonTitle, drawing } = props;
  const { t } = useTranslation("player");
  const { t: tPayment } = useTranslation("payment");
  if (instalmentDueExpired) {
    const pay = { payNowDescription: tPayment("payNowDescription") };
    return (
      <PanelFrame title={backTitle} goBack={goBack}>
        <Text category="h6" style={centred}>
          {tPayment("instalmentExpiredTitle", pay)}
        </Text>
        <Text category="c1" style={centred}>
          {tPayment("instalmentExpiredDescription", pay)}
        </Text>
      </PanelFrame>
    );
  }
  if (props.isCourseExpired)
    return (
      <PanelFrame title={backTitle} goBack={goBack}>
        <StatusIcon name={iconConstants.lock} status="accent" />
        <Text category="label" style={centred}>
          {t("courseExpired")}
        </Text>
      </PanelFrame>
    );
  const reason = t(isTrialLesson ? "enrollToAccessContent" : "premiumContentBuyMessage");
  const heading = isTrialLesson ? lessonTitle || t("notEnrolledHeading") : t("premiumContent");
  if (drawing)
    return (
      <Layout level="4" style={{ flex: 1 }}>
        <TopNavBar
          title={(isTrialLesson && lessonTitle) || t("premiumContent")}
          titleTextTransform="none"
          navigationAction={goBack}
          accessoryRightList={[]}
        />
        <Illustration svg={drawing} title={heading} message={reason} />
      </Layout>
    );
  return (
    <PanelFrame title={backTitle} goBack={goBack}>
      {!isTrialLesson && <StatusIcon name={iconConstants.lock} status="accent" />}
      <Text category="label" style={centred}>
        {heading}
      </Text>
      <Text category="c1" numberOfLines={3} style={centred}>
        {reason}
      </Text>
      {isTrialLesson && (
        <Button appearance="ghost" status="primary" size="small" onPress={() => props.onEnroll?.()}>
          {t("enrollForFree")}
        </Button>
      )}
    </PanelFrame>
  );
}
