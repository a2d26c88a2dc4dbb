import type { OrderDetailsAnswer } from "../../conversion/answers";
import { setCouponData } from "../../conversion/checkoutCourse";
import type { Payment, RequestError } from "../../models/paymentModels";
import { isDenial } from "./denial";
import { initial } from "./initial";

type Coupon = Payment["coupon"];

/** The coupon beside a new price, which says what it takes off now. */
export function repriceCoupon(coupon: Coupon, answer: OrderDetailsAnswer): Coupon {
  const held = coupon.couponData;
  const couponData = setCouponData(answer, held?.couponCode);
  // The school takes it, though it is worth nothing.
  if (held?.couponPrice === 0 && !couponData?.couponPrice) return coupon;
  // It was worth something by another plan, or has run out. The order would be refused for it.
  if (held?.couponPrice && !couponData?.couponPrice) return initial.coupon;
  return { ...coupon, couponData };
}

/**
 * The coupon after the platform has refused a price or an order. A code that came with a link and takes nothing off is
 * nowhere to be seen, so nobody could remove it: it goes, or each further try would be refused as well.
 */
export function keepUnlessRefused(coupon: Coupon, error: RequestError, isPriced: boolean): Coupon {
  const isRemovable = isPriced && typeof coupon.couponData?.couponPrice === "number";
  return coupon.couponData && isDenial(error) && !isRemovable ? initial.coupon : coupon;
}
