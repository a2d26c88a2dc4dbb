// Gradle makes the code and the app's settings anew, from the build that SCHOOL_BUILD names then. Under another name
// than at the prebuild, one school's app would have another's configuration and pictures: that build fails.
const { withProjectBuildGradle } = require("expo/config-plugins");

const MARK = "This project was written with SCHOOL_BUILD=";
const guard = (build) => `
if ((System.getenv("SCHOOL_BUILD") ?: "") != "${build}") {
  throw new GradleException("${MARK}${build}. Set it so for Gradle, too.")
}
`;

module.exports = (config) =>
  withProjectBuildGradle(config, (project) => {
    // What an earlier prebuild wrote would stay, such as the links of another school.
    if (project.modResults.contents.includes(MARK))
      throw new Error(
        "The folder android holds an earlier project. Give --clean, so that this one is made afresh.",
      );
    project.modResults.contents += guard(process.env.SCHOOL_BUILD ?? "");
    return project;
  });
