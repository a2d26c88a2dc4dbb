export {
  AffiliateDashboard as affiliateDashboard,
  BankDetails as bankDetails,
  PaymentHistory as paymentHistory,
  ProductLinks as productLinks,
} from "@/account/affiliate/page";
export { default as downloadLocation } from "@/account/download-location/page";
export { default as invite } from "@/account/invite/page";
export { default as invoices } from "@/account/invoices/page";
export { default as modifyPassword } from "@/account/modify-password/page";
export { default as profileEdit } from "@/account/profile-edit/page";
export { default as schoolDetails } from "@/account/school-details/page";
export { default as settings } from "@/account/settings/page";
export { default as wallet } from "@/account/wallet/page";
