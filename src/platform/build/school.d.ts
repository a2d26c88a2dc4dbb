/** Files that each school's build brings along have one name in the code, whatever the school calls them. */
declare module "school/configuration" {
  const record: unknown;
  export default record;
}

declare module "school/values" {
  const values: Readonly<Record<string, string>>;
  export default values;
}
