// Pages that share most of their code come as one file.
export { default as batchDashboard } from "@/catalog/batches/page";
export { default as institutePage } from "@/catalog/institute/page";
export { default as globalSearch } from "@/catalog/search/page";
