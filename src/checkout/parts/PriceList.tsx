/*
 * Lists how the price of a purchase is made up, from the course price through the deductions to
 * the total. The amounts arrive already formatted, and nothing is calculated here, so the caller
 * must make sure that they add up.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";

/** Formatted amounts. The list leaves out empty amounts. */
export interface PriceBreakdown {
  coursePrice: string;
  discountedPrice?: string | null;
  tierDiscount?: string;
  couponPrice?: string;
  /**
   * May be a number, and 0 hides the row. A formatted zero is a non-empty string and would be
   * shown.
   */
  currentWalletCreditsUsed?: string | number;
  /**
   * Shown only together with `taxAmount`, since without taxes the total follows directly.
   */
  subTotal: string;
  taxAmount?: string;
  totalAmount: string;
}

interface PriceListItemProps {
  label: string;
  price: string | number;
  /**
   * Puts a minus before the price and colours it as a success. The price must come without its own
   * sign: "50" becomes "- 50".
   */
  isDeduction?: boolean;
  isImportant?: boolean;
}

export function PriceListItem({
  label,
  price,
  isDeduction = false,
  isImportant = false,
}: PriceListItemProps) {
  const category = isImportant ? "label" : "p2";
  return (
    <View style={styles.row}>
      <Text category={category} style={styles.label}>
        {label}
      </Text>
      <Text category={category} status={isDeduction ? "success" : "basic"}>
        {isDeduction ? `- ${price}` : price}
      </Text>
    </View>
  );
}

export function PriceList({ data }: { data: PriceBreakdown }) {
  const { t } = useTranslation("payment");
  // The order here is the order on screen. Each name serves as both the translation key and the
  // React key.
  const deductions = [
    ["discount", data.discountedPrice],
    ["tierDiscount", data.tierDiscount],
    ["coupon", data.couponPrice],
    ["walletCredits", data.currentWalletCreditsUsed],
  ] as const;
  return (
    <View style={styles.list}>
      <PriceListItem label={t("Course")} price={data.coursePrice} />
      {deductions.map(([name, price]) =>
        price ? <PriceListItem key={name} label={t(name)} price={price} isDeduction /> : null,
      )}
      {data.taxAmount ? (
        <>
          <PriceListItem label={t("subTotal")} price={data.subTotal} isImportant />
          <PriceListItem label={t("taxes")} price={data.taxAmount} />
        </>
      ) : null}
      <PriceListItem label={t("total").toUpperCase()} price={data.totalAmount} isImportant />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  label: { flexShrink: 1 },
});
