// What screens of the first download draw by name, see `lateView`.
export { InstituteSheet as instituteSheet } from "@/catalog";
