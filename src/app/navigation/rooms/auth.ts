// Pages that share most of their code come as one file.
export { default as chooser } from "@/auth/chooser/page";
export { default as emailAuth } from "@/auth/email-auth/page";
export { default as emailConfirm } from "@/auth/email-confirm/page";
export { default as otpConfirm } from "@/auth/otp-confirm/page";
export { default as forgotPassword } from "@/auth/passwords/forgot/page";
export { default as resetPassword } from "@/auth/passwords/reset/page";
export { default as profileBuilder } from "@/auth/profile-builder/page";
