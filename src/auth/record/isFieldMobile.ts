const PHONE_LABELS: readonly string[] = ["phone", "mobile", "mobile number"];

/** Whether a profile question asks for the phone number. Only its label tells. */
export const isFieldMobile = (label?: string | null): boolean =>
  PHONE_LABELS.includes((label ?? "").toLowerCase());
