// These functions do nothing in this app. The school's website, which shares this code, needs them, for
// example to store the session in a cookie.
const ignore = (..._: unknown[]): undefined => undefined;

export const setCookie: (name: string, value: string) => void = ignore;
export const removeCookie: (name: string) => void = ignore;
export const getCookie: (name: string) => undefined = ignore;
export const postAuth: () => void = ignore;
export const removeSelvarLocalKeys: () => void = ignore;
export const executeSignupTracking: (email: string | null) => void = ignore;
export const loginUserToWindowsApp: (schoolId?: number, userId?: number, token?: string) => void = ignore;
export const logoutUserFromWindowsApp: () => void = ignore;

export const getCurrentPathName = (): string | null => null;
