interface Surroundings {
  isDark: boolean;
  isIos: boolean;
}

/** How a card stands out from its ground. In the dark no shadow would be seen; iOS cards have an outline instead. */
export function cardLook(appearance = "elevated", { isDark, isIos }: Surroundings) {
  const look = isDark ? "none" : appearance;
  const isElevated = look === "elevated";
  return {
    isElevated,
    hasShadow: isElevated && !isIos,
    cardAppearance: isIos || look === "outline" ? ("outline" as const) : ("filled" as const),
  };
}
