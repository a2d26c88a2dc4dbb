/** These module names resolve to the files of the school for which the app is built. */
declare module "school/configuration" {
  const record: unknown;
  export default record;
}

declare module "school/values" {
  /** The school's own file. Its `files` are the paths of other files that are included in the build. */
  const school: import("./contract").BuildValues & { readonly files?: object };
  export default school;
}
