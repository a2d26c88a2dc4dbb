interface Surroundings {
  isDark: boolean;
  isIos: boolean;
}

/**
 * Decides whether a card has a shadow or an outline. In dark mode, cards have no shadow, because it would be invisible.
 * On iOS, cards always have an outline and no shadow.
 */
export function cardLook(appearance = "elevated", { isDark, isIos }: Surroundings) {
  const look = isDark ? "none" : appearance;
  const isElevated = look === "elevated";
  return {
    isElevated,
    hasShadow: isElevated && !isIos,
    cardAppearance: isIos || look === "outline" ? ("outline" as const) : ("filled" as const),
  };
}
