import { type PageRoute, SchoolPage, type WebviewConfigProps, withWebviewConfigProps } from "@/navigation";

const Page = ({ webviewProps }: WebviewConfigProps) => <SchoolPage {...webviewProps} />;

const classroomPage = (path: string) => withWebviewConfigProps<{ route?: PageRoute }>(Page, path);

export const AffiliateDashboard = classroomPage("/learn/account/become-affiliate");
export const BankDetails = classroomPage("/learn/account/affiliate-bank");
export const ProductLinks = classroomPage("/learn/account/product-links");
export const PaymentHistory = classroomPage("/learn/account/payment-History");
