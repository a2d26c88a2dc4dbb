/*
 * Keeps the typed texts in the fields themselves and collects them only when a handler asks, so
 * typing causes no render here.
 */
import { type RefObject, useRef } from "react";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import type { Typed } from "./models";

type Field = RefObject<TextFieldHandle | null>;

/**
 * A field that isn't mounted reads as "", so `readAll` gives four strings in both modes.
 */
const textOf = (field: Field) => field.current?.getValue() ?? "";

/** Refs of the form's fields, and functions that read their texts. */
export function useEmailAuthForm() {
  const emailRef: Field = useRef(null);
  const userNameRef: Field = useRef(null);
  const passwordRef: Field = useRef(null);
  const referralCodeRef: Field = useRef(null);
  const readAll = (): Typed => ({
    userName: textOf(userNameRef),
    email: textOf(emailRef),
    password: textOf(passwordRef),
    referralCode: textOf(referralCodeRef),
  });
  return { emailRef, userNameRef, passwordRef, referralCodeRef, readAll };
}
