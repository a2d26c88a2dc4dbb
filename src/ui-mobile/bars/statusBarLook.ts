/**
 * Pairs light icons with black and dark icons with white.
 */
export const statusBarLook = (isDark: boolean) =>
  isDark
    ? ({ barStyle: "light-content", backgroundColor: "#000" } as const)
    : ({ barStyle: "dark-content", backgroundColor: "#fff" } as const);
