import { type SampleSchool, startSampleSchool } from "../index";
import { createClient } from "../testClient";

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
});
afterAll(() => school.close());

test("a chat room shows its status to everybody, but its messages only to signed-in learners", async () => {
  const post = (address: string, body: unknown) =>
    fetch(address, { method: "POST", body: JSON.stringify(body) }).then(({ status }) => status);
  const room = `${school.settings.LIVE_CHAT_URL}/20260301/7_1234`;
  const read = async (token = "") => (await fetch(`${room}?token=${token}`)).json();
  expect(await read()).toEqual({ room: null, messages: [] });

  const liveClass = { liveClassStatus: "Started" };
  await post(`${school.url}/control/chat`, { path: "20260301/7_1234", room: liveClass });
  const client = createClient(school);
  const { token } = await client.signIn("learner@lumen.school");
  const { body } = await client.ask("GET", "/learner/v9/live_lessons?lesson_id=1234", { token });
  expect(await post(room, { message: "early" })).toBe(403);
  expect(await post(`${school.settings.LIVE_CHAT_URL}/sign-in`, { token: "guessed" })).toBe(403);
  expect(await post(`${room}?token=${body.live_chat_token}`, { message: "second", timestamp: 2 })).toBe(200);
  await post(`${room}?token=${body.live_chat_token}`, { message: "first", timestamp: 1 });
  expect(await read()).toEqual({ room: liveClass, messages: [] });
  const { messages } = await read(body.live_chat_token);
  expect(messages.map(({ message }: { message: string }) => message)).toEqual(["first", "second"]);
});
