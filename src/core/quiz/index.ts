export * from "./actionTypes";
export * from "./addresses";
export * from "./attempts";
export * from "./questions";
export * from "./quizzes";
export * from "./results";
export * from "./screens";
