export { default as wallet } from "@/account/wallet/page";
