const { relative } = require("node:path");

/** Lists the tests that passed only on a retry, in the format of Playwright's summary. */
module.exports = class {
  flaky = [];
  onTestResult({ path }, { testResults }) {
    for (const { status, invocations, fullName } of testResults)
      if (status === "passed" && invocations > 1)
        this.flaky.push(`${relative(process.cwd(), path)} › ${fullName}`);
  }
  onRunComplete() {
    if (this.flaky.length) console.log([`  ${this.flaky.length} flaky`, ...this.flaky].join("\n    "));
  }
};
