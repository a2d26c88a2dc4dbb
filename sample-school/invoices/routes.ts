import { holdOf } from "../catalog/holds";
import { bytes, json, refuse } from "../kernel/reply";
import { type Call, forLearners, type LearnerCall, open } from "../kernel/routes";
import { makePdf } from "../media/pdf";
import { productOf } from "../orders/terms";

interface Invoice {
  course_id: number;
  invoice_file_name: string;
}

const invoice = (course_id: number, file: string): Invoice => ({
  course_id,
  invoice_file_name: file && `{{CDN_BASE_URL}}/invoices/${file}`,
});

const LOST = "lost.pdf";

/**
 * Two invoices for the same product, an invoice whose file was deleted from the server, an invoice without a file name,
 * and an invoice for a product that is no longer sold.
 */
const invoices: Record<number, Invoice[]> = {
  101: [
    invoice(1003, "2041.pdf"),
    invoice(1003, "2097.pdf"),
    invoice(1001, LOST),
    invoice(1005, ""),
    invoice(4040, "1177.pdf"),
  ],
};

function ownInvoices({ school, learner }: LearnerCall) {
  const own = invoices[learner.id] ?? [];
  const courses = [...new Set(own.map((one) => one.course_id))].flatMap((id) => productOf(school, id) ?? []);
  return json({
    invoices: own,
    user_courses: courses.map(({ id, title }) => ({ course_id: id, title })),
  });
}

function invoiceFile({ params }: Call) {
  if (params.file === LOST) return refuse(404, "There is no such invoice.");
  const number = params.file.replace(/\.pdf$/, "");
  const lines = [`Invoice ${number}`, "Lumen Academy", "One course, paid in full", "Thank you."];
  return bytes(makePdf([lines, ["Terms", "You may learn as often as you like."]]), "application/pdf");
}

/** The products to which the learner has or had access. */
function enrolments({ school, learner }: LearnerCall) {
  const held = school.catalog.products.filter(({ id }) => holdOf(school, learner.id, id));
  return json({
    enrolled_courses: held.map(({ id, title, image_url, short_description, course_type, seo_title }) => ({
      ...{ id, title, image_url, short_description, course_type, seo_title },
      description: short_description,
    })),
  });
}

export const invoiceRoutes = [
  forLearners("GET", "/learner/v9/learner_invoices", ownInvoices),
  open("media", "GET", "/invoices/:file", invoiceFile),
  forLearners("GET", "/learner/v4/learners/fetch_product_enrollments", enrolments),
];
