/** Light text and icons on black in dark mode, dark ones on white in light mode. */
export const statusBarLook = (isDark: boolean) =>
  isDark
    ? ({ barStyle: "light-content", backgroundColor: "#000" } as const)
    : ({ barStyle: "dark-content", backgroundColor: "#fff" } as const);
