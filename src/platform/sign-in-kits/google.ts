import { type GoogleAccount, type SignInKits, signInError, signInFailures } from "./contract";

// The library declares different types for phones and for browsers, so the response has its own type in this file.
type SignInAnswer = { data: { idToken: string | null; user: Omit<GoogleAccount, "idToken"> } | null };

const { CANCELLED, IN_PROGRESS, NO_SERVICES } = signInFailures;

export const signInWithGoogle: SignInKits["google"] = async (order) => {
  const { GoogleSignin, statusCodes } = await import("@react-native-google-signin/google-signin");
  const codes: Record<string, string> = {
    [statusCodes.SIGN_IN_CANCELLED]: CANCELLED,
    [statusCodes.IN_PROGRESS]: IN_PROGRESS,
    [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: NO_SERVICES,
  };
  GoogleSignin.configure({ ...order, offlineAccess: true });
  try {
    // If the Google Play services are missing or outdated, this call offers to install them. The other calls would just
    // fail.
    await GoogleSignin.hasPlayServices();
    await GoogleSignin.signOut();
    const answer: unknown = await GoogleSignin.signIn();
    const { data } = answer as SignInAnswer;
    if (!data) throw signInError(CANCELLED);
    const { id, name, email } = data.user;
    return { idToken: data.idToken, id, name, email } satisfies GoogleAccount;
  } catch (error) {
    const { code, message } = error as { code: string; message: string };
    throw signInError(codes[code] ?? code, message);
  }
};
