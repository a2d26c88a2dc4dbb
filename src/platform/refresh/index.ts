/*
 * Uses React Native's own refresh control on phones, typed by the shared contract.
 */
import { RefreshControl as NativeRefreshControl } from "react-native";
import type { RefreshControlView } from "./contract";

export const RefreshControl: RefreshControlView = NativeRefreshControl;
