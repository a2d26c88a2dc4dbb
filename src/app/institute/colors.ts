/**
 * The colours of the start screen. The school's theme can't be used here, because the learner has not chosen an
 * institute yet.
 */
export const colors = {
  backgroundAnimationColor1: "#42047E",
  backgroundAnimationColor2: "#07F49E",
  backgroundAnimationColor3: "#7100C0",
  backgroundAnimationColor4: "#FF72B2",
  backgroundAnimationColor5: "#F1FC6A",
  backgroundAnimationColor6: "#A0F5FF",
  textAnimationColor1: "#FFEE00",
  textAnimationColor2: "#00234D",
  textAnimationColor3: "#550091",
  textAnimationColor4: "#013FA4",
  textAnimationColor5: "#42047E",
  backgroundColor1: "#2E3A59",
  backgroundColor2: "#222B45",
  textWhite: "#fff",
  textColor1: "#8F9BB3",
  textColor2: "#3BA2EC",
} as const;
