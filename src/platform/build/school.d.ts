/** Files that each school's build brings along have one name in the code, whatever the school calls them. */
declare module "school/configuration" {
  const record: unknown;
  export default record;
}

declare module "school/values" {
  /** The school's own file, which also names the files that the build brings along. */
  const school: import("./contract").BuildValues & { readonly files?: object };
  export default school;
}
