import { uuid } from "expo-modules-core";
import { type SignInKits, signInError, signInFailures } from "./contract";
import { authorizeUrl, exchangeCode, isRedirect, readCode } from "./githubFlow";

/** The sign-in page, with callbacks for its result. */
export interface OpenPage {
  url: string;
  /** Called with each URL that the page opens. Returns true if the sign-in has ended with this URL. */
  visit(url: string): boolean;
  cancel(): void;
  /** Called when the page can't be loaded. */
  fail(reason: string): void;
}

let page: OpenPage | undefined;
const listeners = new Set<() => void>();

export const getOpenPage = () => page;
export function subscribeToPage(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function show(next: OpenPage | undefined) {
  page = next;
  for (const listener of [...listeners]) listener();
}

export const signInWithGithub: SignInKits["github"] = async (order) => {
  page?.cancel();
  const state = uuid.v4();
  const redirect = await new Promise<string>((resolve, reject) => {
    const visit = (url: string) => {
      if (!isRedirect(url, order)) return false;
      show(undefined);
      resolve(url);
      return true;
    };
    const refuse = (error: Error) => {
      show(undefined);
      reject(error);
    };
    const cancel = () => refuse(signInError(signInFailures.CANCELLED));
    const fail = (reason: string) => refuse(new Error(reason));
    show({ url: authorizeUrl(order, state), visit, cancel, fail });
  });
  return exchangeCode(order, readCode(redirect, state));
};
