import { t } from "@/i18n";

/** How sending ends: in nothing once the server has it, else in what the learner should know. */
export type Sent = Promise<{ message: string } | undefined>;

// Action creators of features that are still to come. They change nothing, and never claim a success.

export const doNothing = () => () => undefined;

/** For what others wait for, such as a fetch. */
export const fetchNothing = () => async () => undefined;

/** For a tap that asks whether the server took it. */
export const takeNothing = () => async () => false;

export const refuse = () => async () => ({ message: t("common:errorHead.unexpectedError") });
