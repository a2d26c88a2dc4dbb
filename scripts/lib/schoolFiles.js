// The files of a school's build, by their keys in the school's JSON file.
/** @type {Record<string, { size?: number[], isSquare?: boolean, isOptional?: boolean, about: string }>} */
module.exports = {
  configuration: {
    about: "What the platform says of the school, kept for a first start without a network.",
  },
  icon: { size: [1024, 1024], isSquare: true, about: "The launcher icon of older phones and of stores." },
  adaptiveIcon: {
    size: [1024, 1024],
    isSquare: true,
    about: "The launcher icon's front, see-through around it. The phone cuts away the outer third.",
  },
  notificationIcon: {
    size: [96, 96],
    isSquare: true,
    about: "Stands at notifications: white and see-through, for phones draw its outline alone.",
  },
  splash: {
    size: [1024, 1024],
    isSquare: true,
    about:
      "Shown while the app starts, on `splashColor`: see-through around it. The phone cuts away the outer third.",
  },
  darkSplash: { size: [1024, 1024], isSquare: true, about: "The same on `darkSplashColor`." },
  favicon: { size: [64, 64], isSquare: true, about: "The app's mark in a browser's tabs." },
  logo: { size: [384, 384], about: "The school's logo." },
  greylogo: { size: [384, 384], about: "The logo in grey, where the app has to be opened anew." },
  loginbackground: {
    size: [720, 1280],
    about: "Behind the ways to sign in; light texts stand on its lower half.",
  },
  featuregraphics: {
    size: [1024, 505],
    about: "The wide picture of the page about the school, and of courses without one.",
  },
  googleServices: {
    isOptional: true,
    about:
      "`google-services.json` of the school's project at Google: push messages, the chat of live classes, crash reports.",
  },
};
