/** Data about the phone and the app. Support reports contain it with these field names. */
export interface DeviceInfo {
  APILevel: number | null;
  AppName: string | null;
  Brand: string | null;
  BuildNumber: string | null;
  BundleID: string | null;
  Carrier: string | null;
  DeviceID: string | null;
  DeviceName: string | null;
  FontScale: number;
  /** Disk and memory sizes are in bytes. */
  FreeDiskStorage: number;
  Manufacturer: string | null;
  MaxMemory: number | null;
  Model: string | null;
  ReadableVersion: string;
  SystemName: string | null;
  SystemVersion: string | null;
  TotalDiskCapacity: number;
  TotalMemory: number | null;
  UserAgent: string | null;
  Version: string | null;
  IsEmulator: boolean;
  IsTablet: boolean;
  HasNotch: boolean;
  IsLandscape: boolean;
}

export type ReadDeviceInfo = () => Promise<DeviceInfo>;
