export { default as systemCheck } from "@/player/system-check/page";
export { default as ticket } from "@/support/ticket/page";
export { default as tickets } from "@/support/tickets/page";
export { default as troubleshoot } from "@/support/troubleshoot/page";
