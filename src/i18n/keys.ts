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

/** The keys of a namespace, without the namespace's prefix. */
export type KeyOf<Name extends Namespace> = Name extends keyof English
  ? PathsOf<English[Name]> | WordsOf<Name>
  : PathsOf<typeof enLegacy>;

type PlainKeyOf<Name extends Namespace> = Name extends keyof English
  ? PlainPathsOf<English[Name]> | WordsOf<Name>
  : PlainPathsOf<typeof enLegacy>;

type NamespacedKey = { [Name in keyof English]: `${Name}:${KeyOf<Name>}` }[keyof English];
type PlainNamespacedKey = { [Name in keyof English]: `${Name}:${PlainKeyOf<Name>}` }[keyof English];

declare const built: unique symbol;

/** Type for a key that is built at run time. The compiler can't check whether there is a text for it. */
export type BuiltKey = string & { readonly [built]: true };

/** Converts a key from the server or a school's configuration to the type that lookups accept. */
export const builtKey = (key: string): BuiltKey => key as BuiltKey;

/**
 * The keys that a lookup with the default namespace `Name` accepts: keys of `Name` without a prefix, and keys of all
 * namespaces with their prefix. Keys of texts with placeholders are excluded.
 */
export type TextKey<Name extends Namespace = "translation"> =
  PlainKeyOf<Name> | PlainNamespacedKey | BuiltKey;

/** Like `TextKey`, but includes texts with placeholders, for which the lookup needs values. */
export type FilledKey<Name extends Namespace = "translation"> = KeyOf<Name> | NamespacedKey | BuiltKey;
