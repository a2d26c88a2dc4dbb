/** The statuses of the controls; views translate their own status names into these. */
export type Status = "basic" | "primary" | "success" | "info" | "warning" | "danger" | "control";
export type Size = "tiny" | "small" | "medium" | "large" | "giant";
