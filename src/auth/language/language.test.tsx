/*
 * Checks the adapter with a template that records its props and draws nothing. The first drawing
 * uses a store that can't switch languages, the second uses the same store after a selector and an
 * action were added to it.
 */
import { render } from "@testing-library/react-native";
import { StoreProvider } from "@/core/store";
import { openAuth } from "../testing/openAuth";
import { LanguageAdapterFunction, type LanguageProps } from "./LanguageAdapter";

test("a template receives the language data in the store, and callbacks only for what the store supports", () => {
  const drawn: LanguageProps[] = [];
  const Adapter = LanguageAdapterFunction((props) => {
    drawn.push(props);
    return null;
  });
  const draw = (store: ReturnType<typeof openAuth>["store"]) =>
    render(
      <StoreProvider store={store}>
        <Adapter />
      </StoreProvider>,
    );

  const { store } = openAuth({ userLanguageId: 4 } as never);
  draw(store);
  const [{ data, callbacks }] = drawn;
  expect(data).toEqual({ sharedIsUserLoggedIn: false, userLanguageId: 4 });
  expect(callbacks.onSwitchLanguage).toBeUndefined();
  expect(callbacks.goTo("settings")).toBeNull();

  const [doSwitchLanguage, languages] = [jest.fn(), ["hi"]];
  // Object.assign changes the existing store, and the second drawing mounts a new adapter that
  // filters the selector names again. The assertions below therefore read the last recorded props.
  draw(Object.assign(store, { selectLanguageList: () => languages, doSwitchLanguage }));
  expect(drawn.at(-1)?.data.languageList).toBe(languages);
  drawn.at(-1)?.callbacks.onSwitchLanguage?.("hi");
  expect(doSwitchLanguage).toHaveBeenCalledWith("hi");
});
