/*
 * Joins the server's invoices with the titles of the learner's courses and returns the entries
 * that the app can list. The rules are strict about content but not about gaps: an entry that
 * lacks a title or a document is dropped without an error.
 */
import { entriesOf, isRecord } from "@/core/utils";
import type { Invoice } from "../../models";

export interface InvoicesAnswer {
  invoices?: ({ course_id: number; invoice_file_name?: string | null } | null)[] | null;
  user_courses?: ({ course_id: number; title?: string | null } | null)[] | null;
}

const isFilled = (text: unknown): text is string => typeof text === "string" && text.trim() !== "";

/** Leaves out invoices without a document and invoices of unknown products. */
export function readInvoices(answer: InvoicesAnswer): Invoice[] {
  if (!isRecord(answer as unknown)) throw new Error("The answer holds no invoices");
  const courses = entriesOf(answer.user_courses);
  const invoices = entriesOf(answer.invoices);
  // An invoice for course 7 with the file "a.pdf" becomes one entry if course 7 has a title.
  // Without a matching course the title is undefined, and the empty array makes `flatMap` drop the
  // invoice. Two invoices for one course give two entries.
  return invoices.flatMap(({ course_id, invoice_file_name: invoiceLink }) => {
    const courseTitle = courses.find((course) => course.course_id === course_id)?.title;
    return isFilled(courseTitle) && isFilled(invoiceLink) ? [{ courseTitle, invoiceLink }] : [];
  });
}
