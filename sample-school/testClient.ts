import type { SampleSchool } from "./index";

/** Talks to a running school as the app does: JSON both ways, the token in the header. */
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

/** What the learner still has to verify, as the app reads it from a token. */
export const lockOf = (token: string) =>
  JSON.parse(Buffer.from(token.split(".")[1], "base64url").toString()).lok as string;
