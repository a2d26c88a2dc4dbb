export { SecureTest } from "./SecureTest";
export {
  isSecureTestEnvReady,
  setupSecureTestEnv,
  stopSecureTestMode,
  stopSetupSecureTestEnv,
} from "./setup";
