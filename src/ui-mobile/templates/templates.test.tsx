/*
 * Exercises the store and the template selector through rendered output. The store tests tell
 * apart the connected component, which obeys its comparison, and the components inside it, which
 * read the store directly. The selector tests then cover the choice of a template, its
 * registration and the updates that reach it. Templates stay registered from one test to the next,
 * so the tests use different rows where a fresh registration matters.
 */
import { act, render, screen } from "@testing-library/react-native";
import { type ReactElement, Suspense, startTransition, use, useState } from "react";
import { Text } from "react-native";
import { TavorCtx, type TavoroContext } from "@/ui-mobile/theme";
import {
  connectToStore,
  type PlainStore,
  Registry,
  templateRows,
  templateSelector,
  usePlainState,
} from "./index";

const inContext = (context: TavoroContext, view: ReactElement) => <TavorCtx value={context}>{view}</TavorCtx>;

test("a connected component only renders again if its test allows it, but components inside it see every change", () => {
  const compared: string[] = [];
  const Reader = () => <Text testID="reader">{usePlainState(({ name }: { name: string }) => name)}</Text>;
  const Connected = connectToStore<{ name: string }>(
    ({ name }) => (
      <>
        <Text testID="root">{name}</Text>
        <Reader />
      </>
    ),
    (previous, next) => {
      // Records each pair of names, which shows what the comparison was given.
      compared.push(previous.name + next.name);
      return next.name === "C";
    },
  );
  const shown = () => ["root", "reader"].map((id) => screen.getByTestId(id).props.children).join();

  const { rerender } = render(<Connected name="A" />);
  expect([shown(), compared]).toEqual(["A,A", []]);
  rerender(<Connected name="B" />);
  expect(shown()).toBe("A,B");
  rerender(<Connected name="C" />);
  // The second pair is "BC" and not "AC": the comparison gets the props of the previous update,
  // even though the root had last been drawn with "A".
  expect([shown(), compared]).toEqual(["C,C", ["AB", "BC"]]);
});

test("a render that React discards doesn't change the store, and a component in a new render reads its own props", async () => {
  const seen: string[] = [];
  let redraw: (times: number) => void = () => undefined;
  const Reader = ({ given }: { given: string }) => {
    // Hands the state setter to the test, which can then render this component alone, without new
    // props from above.
    redraw = useState(0)[1];
    const read = usePlainState(({ name }: { name: string }) => name);
    // Joins the prop and the store's value, so "AC" means that the prop is still "A" while the
    // store already holds "C".
    seen.push(given + read);
    return <Text testID="reader">{read}</Text>;
  };
  const Connected = connectToStore<{ name: string }>(
    ({ name }) => <Reader given={name} />,
    (previous, next) => previous.name !== next.name && next.name !== "C",
  );
  // This promise stays pending, so a transition that renders `Late` with it can't be completed.
  const never = new Promise(() => undefined);
  const Late = ({ isLate }: { isLate: boolean }) => (isLate ? use(never) : null) as null;
  let show: (name: string, isLate?: boolean) => void = () => undefined;
  const Screen = () => {
    const [{ name, isLate }, setState] = useState({ name: "A", isLate: false });
    show = (next, late = false) => setState({ name: next, isLate: late });
    return (
      <Suspense>
        <Connected name={name} />
        <Late isLate={isLate} />
      </Suspense>
    );
  };
  render(<Screen />);
  // Renders "B" in a transition that suspends, so the screen keeps showing "A".
  await act(async () => startTransition(() => show("B", true)));
  // The reader draws itself again while "B" is pending. It must still read "A", which gives the
  // second "AA".
  await act(async () => redraw(1));
  // This update is urgent and replaces the pending one. The comparison refuses "C", so the reader
  // keeps its prop "A" but gets "C" from the store.
  await act(async () => show("C"));
  // "BB" is left out because React may attempt the suspended render more than once. What matters
  // is that "B" is never mixed with another name.
  expect(seen.filter((drawn) => drawn !== "BB")).toEqual(["AA", "AA", "AC"]);
});

// Both stores hold a `name`, so the text shows which of them the reader found.
test("components read the nearest store", () => {
  const Reader = () => <Text>{usePlainState(({ name }: { name: string }) => name)}</Text>;
  const Inner = connectToStore<{ name: string }>(Reader, () => true);
  const Outer = connectToStore<{ name: string }>(
    () => <Inner name="inner" />,
    () => true,
  );
  render(<Outer name="outer" />);
  expect(screen.getByText("inner")).toBeTruthy();
});

type Props = Record<string, unknown>;
const named = (name: string) => (_: Props) => <Text>{name}</Text>;

const store = templateSelector("StoreScreen", {
  default: named("plain store"),
  categoryBased: named("by category"),
});
const sales = templateSelector("AllDashboardSales", {
  default: named("sales page"),
  productList: named("product list"),
  coursePurchase: named("purchase"),
});
const lessons = templateSelector("Lessons", { default: named("lessons"), lessonsGridList: named("grid") });

/**
 * Chooses a variant through the theme's template configuration, whereas `inVariants` does so
 * through the context's variants by id.
 */
const entry = (name: string, variant?: string): TavoroContext => ({
  mobileTemplateConfig: { template: { [name]: { variant } } },
});
const inVariants = (id: string, variant: string, kit = "subscription"): TavoroContext => ({
  templates: { kit, variants: { [id]: variant } },
});

// An unknown variant, an empty one and "toString", a name that every plain object inherits, all
// lead to the default template. An unknown kit doesn't stop a known variant from being found. In
// the last case both sources name a variant, and the configuration's "lessonsGridList" beats the
// context's "default".
test.each([
  ["by category", store, entry("store", "categoryBased"), {}],
  ["plain store", store, entry("store", "unheard"), {}],
  ["plain store", store, entry("store", "toString"), {}],
  ["plain store", store, inVariants(templateRows.StoreScreen.id, "categoryBased"), {}],
  ["purchase", sales, {}, { templateVariant: "coursePurchase" }],
  ["product list", sales, inVariants(templateRows.AllDashboardSales.id, "productList"), {}],
  ["sales page", sales, {}, { templateVariant: "" }],
  ["grid", lessons, inVariants(templateRows.Lessons.id, "lessonsGridList", "no kit"), {}],
  [
    "grid",
    lessons,
    {
      ...inVariants(templateRows.Lessons.id, "default"),
      ...entry("newsfeedCourseDetailsLessons", "lessonsGridList"),
    },
    {},
  ],
])("the school's template configuration selects %p", (text, Selector, context, props) => {
  render(inContext(context, <Selector {...props} />));
  expect(screen.getByText(text)).toBeTruthy();
});

test("a template gets all props, and the first template registered for an id is kept", () => {
  const First = jest.fn((_: Props) => null);
  const Second = jest.fn((_: Props) => null);
  // `id`, `conditions` and `registry` are also the names of the registry entry's fields. They must
  // reach the template as ordinary props and leave the lookup alone.
  const props = { data: {}, callbacks: {}, id: 1, conditions: [], registry: "own" };
  const [A, B] = [First, Second].map((template) => templateSelector("EmailAuth", { default: template }));
  render(<A {...props} />);
  render(<B {...props} />);
  expect(First.mock.calls).toEqual([
    [props, undefined],
    [props, undefined],
  ]);
  expect(Second).not.toHaveBeenCalled();
  // The default template has one entry for each kit. The second selector finds the id taken and
  // adds no entries.
  expect(Registry.get(templateRows.EmailAuth.id)).toHaveLength(2);
});

test("a template renders again for watched values and bound data, and can dispatch to its store", () => {
  const draw = jest.fn((_: Props) => null);
  const of = (name: "Feeds" | "AllDiscussionScreen") => templateSelector(name, { default: draw });
  const drawings = (Selector: ReturnType<typeof of>, ...updates: object[]) => {
    // All selectors here share `draw`, so calls from an earlier run have to be cleared.
    draw.mockClear();
    const { rerender } = render(<Selector data={{ n: 0 }} go="a" />);
    return updates.map((props) => {
      rerender(<Selector {...props} />);
      // Reads the last drawing, which stays the same if the update didn't make the template render
      // again.
      const [{ data, go }] = draw.mock.lastCall as [Props];
      return [data, go];
    });
  };
  const status = { feedsBundleData: { feedsAllPostFetchStatus: 2 } };
  // The first update changes nothing that "Feeds" watches, so the old data and "a" remain. The
  // second changes the fetch status, and the template then gets all new props, including "c".
  expect(drawings(of("Feeds"), { data: { n: 1 }, go: "b" }, { data: status, go: "c" })).toEqual([
    [{ n: 0 }, "a"],
    [status, "c"],
  ]);
  // Here the data is bound to the store: the template draws `n: 1` at once, but `go` is still "a"
  // because the root itself wasn't rendered again.
  expect(drawings(of("AllDiscussionScreen"), { data: { n: 1 }, go: "b" })).toEqual([[{ n: 1 }, "a"]]);

  let dispatch: PlainStore<{ data: string }>["dispatch"] = () => undefined;
  const Data = () => <Text>{usePlainState(({ data }: { data: string }) => data)}</Text>;
  const Search = templateSelector("GlobalSearch", {
    default: (props: { dispatch?: typeof dispatch; data: string }) => {
      if (props.dispatch) dispatch = props.dispatch;
      return <Data />;
    },
  });
  render(<Search data="typed" />);
  // Changes the store without new props: the text becomes "found" although the page was given
  // "typed".
  act(() => dispatch({ type: "CHANGE_STATE", state: { data: "found" } }));
  expect(screen.getByText("found")).toBeTruthy();
});

// With a shared id, the screen that renders second would find the id registered and never add its
// own templates.
test("every screen has its own id", () => {
  const ids = Object.values(templateRows).map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
});
