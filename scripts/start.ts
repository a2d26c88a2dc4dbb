// Starts the app in a browser together with the sample school, and stops both together.
import concurrently from "concurrently";

const PORT = process.env.PORT ?? "8081";
const SCHOOL_PORT = "4707";

const { result } = concurrently(
  [
    { name: "school", command: `tsx sample-school/main.ts --port ${SCHOOL_PORT}` },
    {
      name: "app",
      command: `expo start --web --port ${PORT}`,
      // Avoids the download of a development tool at the first start.
      env: { EXPO_NO_TELEMETRY: "1", EXPO_UNSTABLE_HEADLESS: "1" },
    },
  ],
  { killOthersOn: ["failure", "success"], prefixColors: ["cyan", "green"] },
);
result.catch(() => process.exit(1));
