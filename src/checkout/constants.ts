/*
 * Holds the fixed names and addresses that the checkout uses: action types, API endpoints,
 * gateways that are paid on the web, and storage keys. The endpoint strings are put together once,
 * when the module is loaded, from the base URLs in the core constants. The objects are frozen, so
 * an assignment at runtime can't change them for other importers, and `as const` keeps the literal
 * types.
 */
import { urls } from "@/core/constants";
import { PaymentGatewayId } from "@/core/enums";
import { buildValues } from "@/platform/build";

/**
 * Refer to these by key and don't type the strings by hand, because some values differ from their
 * keys: `SET_IN_PROGRESS_PAYMENT` is "IN_PROGRESS_PAYMENT", and `INIT_TO_DEFAULT` is in lower
 * case. The values must stay distinct, or a reducer couldn't tell two actions apart.
 */
export const paymentActions = Object.freeze({
  ORDERS_API_REQUEST: "ORDERS_API_REQUEST",
  ORDERS_API_SUCCESS: "ORDERS_API_SUCCESS",
  ORDERS_API_FAILED: "ORDERS_API_FAILED",
  COUPON_API_REQUEST: "COUPON_API_REQUEST",
  COUPON_API_SUCCESS: "COUPON_API_SUCCESS",
  COUPON_API_FAILURE: "COUPON_API_FAILURE",
  COUPON_REMOVED: "COUPON_REMOVED",
  PAYMENT_INITIATED: "PAYMENT_INITIATED",
  PAYMENT_SUCCESS: "PAYMENT_SUCCESS",
  PAYMENT_FAILED: "PAYMENT_FAILED",
  PAYMENT_VERIFY_REQUEST: "PAYMENT_VERIFY_REQUEST",
  PAYMENT_VERIFY_SUCCESS: "PAYMENT_VERIFY_SUCCESS",
  PAYMENT_VERIFY_FAILED: "PAYMENT_VERIFY_FAILED",
  CLOSE_IOS_IN_APP_SUCCESS_MODAL: "CLOSE_IOS_IN_APP_SUCCESS_MODAL",
  RESTORE_DATA_FROM_CACHE_FAILED: "RESTORE_DATA_FROM_CACHE_FAILED",
  RESTORE_DATA_FROM_CACHE: "RESTORE_DATA_FROM_CACHE",
  SET_IN_PROGRESS_PAYMENT: "IN_PROGRESS_PAYMENT",
  INIT_TO_DEFAULT: "initialize_to_default",
  UPDATE_PAYMENT_STATE: "UPDATE_PAYMENT_STATE",
  CHECKOUT_COURSE_FETCH: "CHECKOUT_COURSE_FETCH",
  CHECKOUT_COURSE_SUCCESS: "CHECKOUT_COURSE_SUCCESS",
  CHECKOUT_COURSE_FAILED: "CHECKOUT_COURSE_FAILED",
  CLEAR_WALLET_CREDITS: "CLEAR_WALLET_CREDITS",
  PAN_VERIFY_REQUEST: "PAN_VERIFY_REQUEST",
  PAN_VERIFY_SUCCESS: "PAN_VERIFY_SUCCESS",
  PAN_VERIFY_FAILED: "PAN_VERIFY_FAILED",
  ESIGN_STATUS_REQUEST: "ESIGN_STATUS_REQUEST",
  ESIGN_STATUS_SUCCESS: "ESIGN_STATUS_SUCCESS",
  ESIGN_STATUS_FAILED: "ESIGN_STATUS_FAILED",
} as const);

/**
 * The value has a prefix with a slash, unlike those in `paymentActions`, so the two sets can't
 * collide.
 */
export const fastCheckoutActions = Object.freeze({
  SET_CURRENT_PRICE_ID: "@payment/setCurrentPriceId",
} as const);

const api = urls.API_BASE_URL;

/**
 * The version is part of each API path and differs between endpoints: orders use v9, coupons and
 * addresses v4, and the GSTIN and KYC checks v1. Raise them one by one, not together.
 * `COUNTRY_LIST` is a static file under another base URL, and a new number in its query makes a
 * new URL, which bypasses copies cached under the old one.
 */
export const paymentApis = Object.freeze({
  ORDERS: `${api}/learner/v9/orders`,
  PAYMENT_VERIFY: `${api}/learner/v9/orders/verify`,
  HDFC_PAYMENT_VERIFY: `${api}/learner/v9/orders/verify_payment`,
  COUPON_CODES: `${api}/learner/v4/coupon_codes`,
  ADDRESS: `${api}/learner/v4/addresses`,
  COURSE_URL_FAST_CHECKOUT: `${api}/learner/v9/orders/fetch_order_details`,
  VERIFY_GSTIN: `${api}/learner/v1/gsp/verify`,
  PAN_VERIFY: `${api}/learner/v1/user_kyc/pan_verification`,
  ESIGN_STATUS: `${api}/learner/v1/user_kyc/esign_status`,
  COUNTRY_LIST: `${urls.SCRIPTS_BASE_URL}/country-state/iso-3166-2.json?version=6`,
} as const);

/** Gateways without an SDK in the app. Products that use them are paid on the school's website. */
export const reactNativeWebPaymentGateways: readonly number[] = [
  PaymentGatewayId.STRIPE_PAYMENT_GATEWAY,
  PaymentGatewayId.CCAVENUE_PAYMENT_GATEWAY,
  PaymentGatewayId.INSTAMOJO_PAYMENT_GATEWAY,
  PaymentGatewayId.PAYGATE_PAYMENT_GATEWAY,
  PaymentGatewayId.PAYUMONEY_PAYMENT_GATEWAY,
  PaymentGatewayId.TWO_CHECKOUT_PAYMENT_GATEWAY,
  PaymentGatewayId.PAYPAL_PAYMENT_GATEWAY,
  PaymentGatewayId.EASEBUZZ_PAYMENT_GATEWAY,
  PaymentGatewayId.TAVORO_PAYMENT_GATEWAY,
];

/** The gateway's payment page, which expects a form POST with the encrypted order. */
export const CCAVENUE_PRDUCTION_URL = `${buildValues.CCAVENUE_URL ?? ""}/transaction/transaction.do?command=initiateTransaction`;

/** Storage keys for a visitor's addresses and for the details that a buyer typed at the checkout. */
export const FASTCHECKOUT_PERSIST_DATA = Object.freeze({
  CACHE_VERSION: 1,
  VISITOR_ADDRESS_KEY: "VISITOR_ADDRESS_DATA",
  FASTCHECKOUT_USER_KEY: "FASTCHECKOUT_USER_DATA",
} as const);
