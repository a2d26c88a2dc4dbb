const PHONE_LABELS: readonly string[] = ["phone", "mobile", "mobile number"];

/** Whether a profile question asks for the phone number. Such a question can be recognised only by its label. */
export const isFieldMobile = (label?: string | null): boolean =>
  PHONE_LABELS.includes((label ?? "").toLowerCase());
