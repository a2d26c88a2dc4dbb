export { default as analytics } from "@/tests/analytics/page";
export { default as explanation } from "@/tests/explanation/page";
export { default as player } from "@/tests/player/page";
export { default as report } from "@/tests/report/page";
export { default as supplements } from "@/tests/supplements/page";
