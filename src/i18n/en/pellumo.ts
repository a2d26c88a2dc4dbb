/** Texts of the multi-institute app for connecting to an institute and switching to another one. */
export const enPellumo = {
  pellumoStartUpHeader: "Connect to Institute App",
  connect: "Connect",
  scanQr: "Scan QR",
  or: "Or",
  dontKnow: "Don’t know how to connect?",
  knowHow: "Know how",
  poweredBy: "Powered By",
  switchInstitute: "Switch Institute",
  pellumoInstituteError: "The code you entered is incorrect. Please check the code and try again.",
  switchInstituteMessage: "Are you sure you want to switch the institute?",
  pellumoKnowMoreSteps: {
    step1: {
      title: "Go to your Institute's website",
      description: "Go to your institute’s website and log in or sign up.",
    },
    setp2: {
      title: "Click on ‘Connect to app’'",
      description: "Click on the 'Connect to App' button on the home screen in the top navigation menu.",
    },
    setp3: {
      title: "Follow steps to connect",
      description: "Use the provided Institute code or QR code to connect to the app.",
    },
  },
} as const;
