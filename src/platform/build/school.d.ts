/** Modules whose names start with "school/" are the files of the school for which the app is built. */
declare module "school/configuration" {
  const record: unknown;
  export default record;
}

declare module "school/values" {
  /** The school's build settings. `files` contains the paths of other files that are included in the build. */
  const school: import("./contract").BuildValues & { readonly files?: object };
  export default school;
}
