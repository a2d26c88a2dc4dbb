/**
 * In dark mode, the status bar has light text and icons on black. In light mode, it has dark text and icons on white.
 */
export const statusBarLook = (isDark: boolean) =>
  isDark
    ? ({ barStyle: "light-content", backgroundColor: "#000" } as const)
    : ({ barStyle: "dark-content", backgroundColor: "#fff" } as const);
