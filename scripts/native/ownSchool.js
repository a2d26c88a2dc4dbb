// Gradle makes the code and the app's settings anew, from the build that SCHOOL_BUILD names then. Under another name
// than at the prebuild, one school's app would have another's configuration and pictures: that build fails.
const { withProjectBuildGradle } = require("expo/config-plugins");

const guard = (build) => `
if ((System.getenv("SCHOOL_BUILD") ?: "") != "${build}") {
  throw new GradleException("This project was written with SCHOOL_BUILD=${build}. Set it so for Gradle, too.")
}
`;

module.exports = (config) =>
  withProjectBuildGradle(config, (project) => {
    project.modResults.contents += guard(process.env.SCHOOL_BUILD ?? "");
    return project;
  });
