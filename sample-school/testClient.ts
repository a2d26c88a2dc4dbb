import type { SampleSchool } from "./index";

/** Sends requests like the app: JSON in both directions, and the session token in a header. */
export const createClient = (school: SampleSchool) => ({
  async ask(method: string, path: string, { body, token }: { body?: unknown; token?: string } = {}) {
    const response = await fetch(school.settings.API_BASE_URL + path, {
      method,
      headers: { "Content-Type": "application/json", ...(token && { Authorization: `Bearer ${token}` }) },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return { status: response.status, body: await response.json() };
  },
  async signIn(email: string, password = "learn1234") {
    const { body } = await this.ask("POST", "/learner/v4/login", { body: { school_id: 7, email, password } });
    return body;
  },
});

/** Reads from a token what the learner still has to verify, like the app does. */
export const lockOf = (token: string) =>
  JSON.parse(Buffer.from(token.split(".")[1], "base64url").toString()).lok as string;
