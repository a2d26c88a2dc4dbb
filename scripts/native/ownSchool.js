// Gradle bundles the code and settings of the school that SCHOOL_BUILD names when Gradle runs. If SCHOOL_BUILD has
// changed since the prebuild, the app would mix the settings of two schools, so the Gradle build fails.
const { withProjectBuildGradle } = require("expo/config-plugins");

const MARK = "This project was written with SCHOOL_BUILD=";
const guard = (build) => `
if ((System.getenv("SCHOOL_BUILD") ?: "") != "${build}") {
  throw new GradleException("${MARK}${build}. Set it so for Gradle, too.")
}
`;

module.exports = (config) =>
  withProjectBuildGradle(config, (project) => {
    // A second prebuild would keep values of the first one, such as another school's links.
    if (project.modResults.contents.includes(MARK))
      throw new Error(
        "The folder android holds an earlier project. Give --clean, so that this one is made afresh.",
      );
    project.modResults.contents += guard(process.env.SCHOOL_BUILD ?? "");
    return project;
  });
