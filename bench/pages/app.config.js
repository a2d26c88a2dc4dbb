const { readFileSync } = require("node:fs");
const { resolve } = require("node:path");

const build = JSON.parse(readFileSync(resolve(__dirname, "../../schools/sample.json"), "utf8"));
module.exports = {
  name: "Bench",
  slug: "bench",
  web: { bundler: "metro", output: "single" },
  extra: { build },
};
