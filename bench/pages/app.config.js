const { readSchoolBuild } = require("../../scripts/lib/schoolBuild");

module.exports = {
  name: "Bench",
  slug: "bench",
  web: { bundler: "metro", output: "single" },
  extra: { build: readSchoolBuild().values },
};
