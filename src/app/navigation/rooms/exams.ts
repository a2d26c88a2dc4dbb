export { default as analytics } from "@/exams/analytics/page";
export { default as explanation } from "@/exams/explanation/page";
export { default as player } from "@/exams/player/page";
export { default as report } from "@/exams/report/page";
export { default as supplements } from "@/exams/supplements/page";
