/*
 * Shows four pages of the school's website as screens of the app. They share one component and
 * differ in the path given to `withWebviewConfigProps`, which supplies the `webviewProps` that
 * `SchoolPage` receives.
 */
import { type PageProps, SchoolPage, type WebviewConfigProps, withWebviewConfigProps } from "@/navigation";

const Page = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

export const AffiliateDashboard = withWebviewConfigProps<PageProps<"affiliateDashboard">>(
  Page,
  "/learn/account/become-affiliate",
);
export const BankDetails = withWebviewConfigProps<PageProps<"bankDetails">>(
  Page,
  "/learn/account/affiliate-bank",
);
export const ProductLinks = withWebviewConfigProps<PageProps<"productsLinks">>(
  Page,
  "/learn/account/product-links",
);
export const PaymentHistory = withWebviewConfigProps<PageProps<"paymentHistory">>(
  Page,
  "/learn/account/payment-History",
);
