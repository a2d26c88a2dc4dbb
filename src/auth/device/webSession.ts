// What a build that serves web pages does around a sign-in. This app shows no page of its own, so nothing is to do.
const ignore = (..._: unknown[]): undefined => undefined;

export const setCookie: (name: string, value: string) => void = ignore;
export const removeCookie: (name: string) => void = ignore;
export const getCookie: (name: string) => undefined = ignore;
export const postAuth: () => void = ignore;
export const removeSelvarLocalKeys: () => void = ignore;
export const executeSignupTracking: (email: string | null) => void = ignore;
export const loginUserToWindowsApp: (schoolId?: number, userId?: number, token?: string) => void = ignore;
export const logoutUserFromWindowsApp: () => void = ignore;

/** The path of the page on screen. */
export const getCurrentPathName = (): string | null => null;
