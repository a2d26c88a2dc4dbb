export { SecureTest } from "./SecureTest";
export {
  isSecureTestEnvReady,
  type SetupResult,
  setupSecureTestEnv,
  stopSecureTestMode,
  stopSetupSecureTestEnv,
} from "./setup";
