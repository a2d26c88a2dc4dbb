const contract = jest.requireActual("@/platform/build/contract");
const { settingsFor } = jest.requireActual("../../../sample-school/kernel/services");

// The addresses are read when the app's modules load, so the port is chosen before the server has it.
const port = 20_000 + Math.floor(Math.random() * 40_000);

/** The build of the sample school that the test is about to start. */
export const schoolBuild = { ...contract, buildValues: settingsFor(`http://127.0.0.1:${port}`) };
