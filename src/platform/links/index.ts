import { Linking } from "react-native";
import type { Links } from "./contract";

export const links: Links = {
  open: async (url) => void (await Linking.openURL(url)),
  canOpen: (url) => Linking.canOpenURL(url),
  getLaunchUrl: () => Linking.getInitialURL(),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
