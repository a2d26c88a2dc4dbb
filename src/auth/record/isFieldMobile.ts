const PHONE_LABELS: readonly string[] = ["phone", "mobile", "mobile number"];

/** Whether a profile question asks for a phone number, judging by the question's label. */
export const isFieldMobile = (label?: string | null): boolean =>
  PHONE_LABELS.includes((label ?? "").toLowerCase());
