/*
 * Draws the page that ends a payment attempt. Two flags are reduced to one of three endings, and
 * that ending selects the heading, the icon and the status in the receipt, so these parts can't
 * contradict each other. The page holds no state: the receipt data, the contacts and the support
 * button come in as props, and the button at the bottom calls either `onSuccess` or `retry`.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { StatusIcon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { openContact } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import type { VerifyData } from "../models/fastCheckoutModels";
import { CheckoutPreview } from "./CheckoutPreview";

/**
 * Contacts for the help section, where an empty string removes the link concerned. `refundPolicy`
 * is the address that is opened, while the link's text comes from the translations.
 */
interface SupportDetails {
  mobileNumber: string;
  email: string;
  refundPolicy: string;
}

export interface PostPaymentProps {
  isVerifySuccessful: boolean;
  /** True while it is unknown whether the payment succeeded. */
  isOpen?: boolean;
  /**
   * May be null or incomplete: missing values drop their receipt rows, and a missing course title
   * becomes an empty string.
   */
  paymentVerifyData: Partial<VerifyData> | null;
  /** The paid amount as formatted text. */
  postPaymentPrice?: string;
  courseType?: number;
  image?: string | null;
  supportDetails: SupportDetails;
  /** A button that opens a support ticket. */
  support?: ReactNode;
  /** True for gateways with their own payment page, which can't be used twice for the same order. */
  shouldNotAllowRetryPayment: boolean;
  onSuccess: () => void;
  /**
   * Offered after a failed payment and while the result is open, unless
   * `shouldNotAllowRetryPayment` is set.
   */
  retry: () => void;
}

type Ending = Pick<PostPaymentProps, "isVerifySuccessful" | "isOpen">;

/**
 * The keys are also the status values handed to `StatusIcon`, so renaming one changes what the
 * icon receives. `title`, `message` and `status` are translation keys of the `payment` namespace,
 * so their spelling and capitals must match the translations.
 */
const endings = {
  success: {
    title: "congratulation",
    message: "purchaseSuccessfull",
    status: "Successful",
    icon: iconConstants.checkCircle,
  },
  error: {
    title: "oops",
    message: "purchaseUnSuccessfull",
    status: "Failed",
    icon: iconConstants.alertCircular,
  },
  accent: {
    title: "paymentAwaited",
    message: "paymentAwaitedMessage",
    status: "pending",
    icon: iconConstants.alertCircular,
  },
} as const;
/**
 * Success is tested first, so `isOpen` counts only without it. For example, `isVerifySuccessful:
 * false` gives `accent` with `isOpen: true`, and `error` if `isOpen` is false or missing.
 */
const endingOf = ({ isVerifySuccessful, isOpen }: Ending) =>
  isVerifySuccessful ? "success" : isOpen ? "accent" : "error";

function Receipt(props: PostPaymentProps) {
  const { paymentVerifyData, postPaymentPrice } = props;
  const { t } = useTranslation("payment");
  // The translated labels double as React keys below, so no two rows may share a label.
  const rows = [
    [t("Date"), paymentVerifyData?.paymentDate],
    [t("Time"), paymentVerifyData?.paymentTime],
    [t("Amount"), postPaymentPrice],
    [t("paymentStatus"), t(endings[endingOf(props)].status)],
    [t("transactionId"), paymentVerifyData?.receiptNumber],
  ] as const;
  // Leaves out rows without a value. With no verification data and no price, for instance, the
  // date, time, amount and transaction rows disappear and the payment status remains.
  const known = rows.filter(([, value]) => value);
  return (
    <View style={styles.rows}>
      {known.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text category="p2" appearance="hint">
            {label}
          </Text>
          <Text category="p2" style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

function Help({ mobileNumber, email, refundPolicy }: SupportDetails) {
  const { t } = useTranslation("payment");
  // The filter tests the text and not the address, because an empty number would still produce the
  // address `tel:`. An empty `refundPolicy` short-circuits to an empty text, so that its
  // translated label doesn't keep a dead link alive.
  const links = [
    { text: mobileNumber, address: `tel:${mobileNumber}` },
    { text: email, address: `mailto:${email}` },
    { text: refundPolicy && t("refundPolicy"), address: refundPolicy },
  ].filter(({ text }) => text);
  return (
    <View style={styles.help}>
      <Text category="label">{t("needHelp").toUpperCase()}</Text>
      <View style={styles.links}>
        {links.map(({ text, address }) => (
          <Text
            key={address}
            category="p2"
            status="primary"
            role="link"
            style={styles.link}
            onPress={() => void openContact(address)}
          >
            {text}
          </Text>
        ))}
      </View>
    </View>
  );
}

function Head(props: Ending) {
  const { t } = useTranslation("payment");
  const status = endingOf(props);
  const { title, message, icon } = endings[status];
  return (
    <>
      <View style={styles.heading}>
        <Text category="h6" role="heading">
          {t(title)}
        </Text>
        <StatusIcon name={icon} status={status} />
      </View>
      <Text category="p2">{t(message)}</Text>
    </>
  );
}

/** The result of a payment, with the product, the receipt and a button for the next step. */
export function PostPayment(props: PostPaymentProps) {
  // `shouldNotAllowRetryPayment` matters only without success, where it removes the whole bottom
  // bar. After a successful payment the bar stays, whatever that flag says.
  const { isVerifySuccessful, paymentVerifyData, shouldNotAllowRetryPayment, onSuccess, retry } = props;
  const { t } = useTranslation("payment");
  return (
    <Layout level="4" style={styles.page}>
      <PageScroll column="form" style={styles.page} contentContainerStyle={styles.body}>
        <Head {...props} />
        <Divider variant="full-bleed" />
        <CheckoutPreview
          courseType={props.courseType}
          title={paymentVerifyData?.courseTitle ?? ""}
          image={props.image}
        />
        <Receipt {...props} />
        <Divider variant="full-bleed" />
        {!isVerifySuccessful && (
          <View style={styles.help}>
            <Text category="label">{t("note").toUpperCase()}</Text>
            <Text category="p2" appearance="hint">
              {t(props.isOpen ? "paymentAwaitedNote" : "paymentProcessFailure")}
            </Text>
          </View>
        )}
        <Help {...props.supportDetails} />
        {props.support}
      </PageScroll>
      {(isVerifySuccessful || !shouldNotAllowRetryPayment) && (
        <BottomScreenActionBar>
          {isVerifySuccessful ? (
            <Button size="small" text={t("startLearning")} onPress={onSuccess} />
          ) : (
            <Button size="small" text={t("retryPaymentMobile")} onPress={retry} />
          )}
        </BottomScreenActionBar>
      )}
    </Layout>
  );
}

/**
 * `value` may shrink, so that a long transaction id wraps inside its row instead of running past
 * the edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  rows: { gap: 8 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  value: { flexShrink: 1, textAlign: "right" },
  help: { gap: 8 },
  links: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
  link: { textDecorationLine: "underline" },
});
