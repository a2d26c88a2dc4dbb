// Pages that share most of their code come as one file.
export { default as addReview } from "@/product/add-review/page";
export { default as attachmentDownloads } from "@/product/attachment-download/page";
export { default as attachments } from "@/product/attachments/page";
export { default as certificates } from "@/product/certificates/page";
export { default as courseReviews } from "@/product/course-reviews/page";
export { default as faq } from "@/product/faq/page";
export { default as courseLessons } from "@/product/lessons/page";
export { default as productDetails } from "@/product/page/page";
export { default as schoolReviews } from "@/product/school-reviews/page";
export { default as courseSections } from "@/product/sections/page";
