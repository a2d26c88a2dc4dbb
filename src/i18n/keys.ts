import type { enLegacy } from "./en/legacy";
import type { resources } from "./resources";

type English = (typeof resources)["en"];

type PathsOf<Table> = {
  [Key in keyof Table & (string | number)]: Table[Key] extends string
    ? `${Key}`
    : `${Key}.${PathsOf<Table[Key]>}`;
}[keyof Table & (string | number)];

/** The paths of texts without placeholders. */
type PlainPathsOf<Table> = {
  [Key in keyof Table & (string | number)]: Table[Key] extends string
    ? Table[Key] extends `${string}{{${string}`
      ? never
      : `${Key}`
    : `${Key}.${PlainPathsOf<Table[Key]>}`;
}[keyof Table & (string | number)];

/** Keys that screens use although there is no text for them. The key itself is shown unless a school defines a text. */
interface WordsWithoutText {
  account: "Profile" | "Settings";
  common: "details" | "Add" | "Lessons" | "Chapters" | "Discussions" | "Bookmarks";
  payment: "Successful" | "Failed";
  discussion: "OK";
  product: "completed" | "premium";
}

type WordsOf<Name> = Name extends keyof WordsWithoutText ? WordsWithoutText[Name] : never;

/** The namespaces; "translation" is the default one. */
export type Namespace = keyof English | "translation";

/** The keys of a namespace, without its prefix. */
export type KeyOf<Name extends Namespace> = Name extends keyof English
  ? PathsOf<English[Name]> | WordsOf<Name>
  : PathsOf<typeof enLegacy>;

type PlainKeyOf<Name extends Namespace> = Name extends keyof English
  ? PlainPathsOf<English[Name]> | WordsOf<Name>
  : PlainPathsOf<typeof enLegacy>;

type NamespacedKey = { [Name in keyof English]: `${Name}:${KeyOf<Name>}` }[keyof English];
type PlainNamespacedKey = { [Name in keyof English]: `${Name}:${PlainKeyOf<Name>}` }[keyof English];

declare const built: unique symbol;

/** A key that is built at run time, so that the compiler can't check it. */
export type BuiltKey = string & { readonly [built]: true };

/** Allows keys that come from the server or a school's configuration. */
export const builtKey = (key: string): BuiltKey => key as BuiltKey;

/**
 * Keys for a lookup with the default namespace `Name`: its own keys without a prefix, and any key with its namespace.
 * Only for texts without placeholders.
 */
export type TextKey<Name extends Namespace = "translation"> =
  PlainKeyOf<Name> | PlainNamespacedKey | BuiltKey;

/** Like `TextKey`, but includes texts with placeholders, for which the lookup needs values. */
export type FilledKey<Name extends Namespace = "translation"> = KeyOf<Name> | NamespacedKey | BuiltKey;
