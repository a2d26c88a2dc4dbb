// By default, tests run the code of the phone app. `*.web.test.tsx` run the code for browsers, and the tests of the
// sample school and the scripts run in plain Node.

// Tests run in a time zone west of Greenwich. If code wrongly parses a date such as "2026-03-04" as UTC, it
// gets the day before, and its test fails.
process.env.TZ = "America/Los_Angeles";

const { files } = require("./scripts/lib/schoolBuild").readSchoolBuild();

const transformed = [
  "(jest-)?react-native",
  "@react-native(-community)?",
  "@react-native/",
  "expo(nent)?",
  "@expo(nent)?/",
  "expo-modules-core",
  "@react-navigation",
  "standard-navigation",
  "@shopify",
  "nitro-core",
  "@invertase",
  "@kesha-antonov",
  "react-native-svg",
  "@react-native-firebase",
  "@react-native-google-signin",
  "@noble/",
  "htmlparser2",
  "dom(elementtype|handler|utils|-serializer)/",
  "entities/",
].join("|");
const shared = {
  setupFilesAfterEnv: ["<rootDir>/scripts/jest/endTimers.js"],
  moduleNameMapper: {
    "^@/(.*)$": "<rootDir>/src/$1",
    ...Object.fromEntries(Object.entries(files).map(([name, path]) => [`^school/${name}$`, path])),
  },
  transformIgnorePatterns: [
    `node_modules/(?!(${transformed}))`,
    "node_modules/react-native-reanimated/plugin/",
    "node_modules/@react-native/babel-preset/",
  ],
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/android/"],
};
module.exports = {
  // Long enough for a busy machine, and for the first run, in which all modules are compiled.
  testTimeout: 90_000,
  reporters: ["default", "<rootDir>/scripts/jest/flaky.js"],
  projects: [
    {
      ...shared,
      displayName: "phone",
      preset: "jest-expo/android",
      roots: ["<rootDir>/src"],
      testMatch: ["**/*.test.ts?(x)"],
      testPathIgnorePatterns: [...shared.testPathIgnorePatterns, "\\.web\\.test\\.tsx?$"],
      setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/scripts/jest/phone.js"],
    },
    {
      ...shared,
      displayName: "browser",
      preset: "jest-expo/web",
      transform: { "\\.(png|jpe?g|gif|webp|ttf)$": "<rootDir>/scripts/jest/pictureAddress.js" },
      roots: ["<rootDir>/src"],
      testMatch: ["**/*.web.test.ts?(x)"],
      setupFiles: ["<rootDir>/scripts/jest/browser.js"],
    },
    {
      ...shared,
      displayName: "server",
      testEnvironment: "node",
      roots: ["<rootDir>/sample-school", "<rootDir>/scripts"],
      testMatch: ["**/*.test.ts"],
    },
  ],
};
