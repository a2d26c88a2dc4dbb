export { default as appUpdate } from "@/account/app-update/page";
export { default as institutes } from "../../institute/PellumoStartUp";
export { default as refreshRequired } from "../../shell/AppRefreshRequired";
export { default as webLink } from "../../shell/DeeplinkWebview";
export { default as notifications } from "../../shell/notifications/page";
export { default as schoolLocked } from "../../shell/SchoolLocked";
