export { CountDownToLive, type CountDownToLiveProps, remainingText } from "./CountDownToLive";
