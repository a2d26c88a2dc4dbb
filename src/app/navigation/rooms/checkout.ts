// Pages that share most of their code come as one file.

export { default as addressForm } from "@/checkout/address-form/page";
export { default as checkout } from "@/checkout/checkout/page";
export { default as fastCheckout } from "@/checkout/fast-checkout/page";
export { default as paymentForm } from "@/checkout/payment-webview/page";
export { default as subscriptionPlans } from "@/checkout/subscription-plans/page";
export { default as subscriptions } from "@/checkout/subscriptions/page";
