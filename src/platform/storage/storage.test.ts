/*
 * Runs `openStore` while the key store returns null, returns a key or throws, and checks which
 * MMKV stores are then deleted or created.
 */
import * as SecureStore from "expo-secure-store";
import * as Kit from "react-native-mmkv";

jest.mock("expo-secure-store", () => ({ getItem: jest.fn(), setItem: jest.fn() }));
jest.mock("react-native-mmkv", () => ({ createMMKV: jest.fn(() => ({})), deleteMMKV: jest.fn() }));

/** Opens stores in a new run of the app. */
const open = (ids: string[]) =>
  jest.isolateModules(() => {
    // Loaded inside `isolateModules`, the module starts without anything it held in memory during
    // an earlier call of `open`.
    const { openStore } = require(".");
    for (const id of ids) openStore(id);
  });

// `SecureStoreModule.kt` returns null for a value that was restored from a backup without its key.
test("a store whose encryption key is lost is cleared, and the others stay", () => {
  // Only the first read finds no key. Later reads, including those of the second run, return the
  // same 32 characters.
  jest.mocked(SecureStore.getItem).mockReturnValueOnce(null).mockReturnValue("k".repeat(32));
  open(["one", "two"]);
  const [, fresh] = jest.mocked(SecureStore.setItem).mock.calls[0];
  expect(fresh).toHaveLength(32);
  expect(jest.mocked(Kit.deleteMMKV).mock.calls).toEqual([["one"], ["two"]]);
  open(["one"]);
  expect(Kit.deleteMMKV).toHaveBeenCalledTimes(2);
});

test("without the system's key store, each run gets an empty temporary store, and the existing data stays", () => {
  // The check below compares the whole list of deletions, so those of the first test must be gone.
  jest.mocked(Kit.deleteMMKV).mockClear();
  jest.mocked(SecureStore.getItem).mockImplementation(() => {
    throw new Error("The keystore is locked");
  });
  jest.spyOn(console, "warn").mockImplementation();
  open(["one"]);
  expect(jest.mocked(Kit.deleteMMKV).mock.calls).toEqual([["one.run"]]);
  // Creations from the first test may still be recorded, so only the last one is compared.
  expect(jest.mocked(Kit.createMMKV).mock.calls.at(-1)?.[0]).toMatchObject({ id: "one.run" });
});
