// The files of a school's build, by their keys in the school's JSON file.
/** @type {Record<string, { size?: number[], isSquare?: boolean, isOptional?: boolean, about: string }>} */
module.exports = {
  configuration: {
    about: "The school's configuration from the platform, for a first start without a network.",
  },
  icon: { size: [1024, 1024], isSquare: true, about: "The launcher icon on older phones and in stores." },
  adaptiveIcon: {
    size: [1024, 1024],
    isSquare: true,
    about: "The foreground of the launcher icon, on a transparent background. Phones crop the outer third.",
  },
  notificationIcon: {
    size: [96, 96],
    isSquare: true,
    about:
      "The icon of notifications, white on a transparent background, because phones show only its outline.",
  },
  splash: {
    size: [1024, 1024],
    isSquare: true,
    about:
      "Shown on `splashColor` while the app starts. Its background is transparent, and phones crop the outer third.",
  },
  darkSplash: { size: [1024, 1024], isSquare: true, about: "The same on `darkSplashColor`." },
  favicon: { size: [64, 64], isSquare: true, about: "The icon in browser tabs." },
  logo: { size: [384, 384], about: "The school's logo." },
  greylogo: {
    size: [384, 384],
    about: "The logo in grey, for the screen that asks learners to reopen the app.",
  },
  loginbackground: {
    size: [720, 1280],
    about: "The background of the sign-in options. Its lower half has white text.",
  },
  featuregraphics: {
    size: [1024, 505],
    about: "The wide picture on the page about the school, and for courses without a picture.",
  },
  googleServices: {
    isOptional: true,
    about:
      "`google-services.json` of the school's Firebase project, for push messages, live classes that are held in the app, and crash reports.",
  },
};
