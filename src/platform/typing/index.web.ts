import type { IsTyping } from "./contract";

export const isTyping: IsTyping = () => Boolean(document.activeElement?.matches("input, textarea"));
