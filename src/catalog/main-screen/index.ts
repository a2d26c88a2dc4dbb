export { MainBar } from "./MainBar";
export { hasOwnApp, OwnAppBanner } from "./OwnAppBanner";
export { PurchasesNotice } from "./PurchasesNotice";
