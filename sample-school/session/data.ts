export interface Rating {
  id: number;
  updated_at: string;
  ask_later_count: number;
  review_state: number;
}

const bounds = (min: number, max: number) => ({
  android_min_version: min,
  android_max_version: max,
  ios_min_version: min,
  ios_max_version: max,
  windows_min_version: min,
  windows_max_version: max,
  mac_min_version: min,
  mac_max_version: max,
});

/** Version limits for three cases: the app is up to date, an update is optional, or an update is required. */
export const versionBounds = {
  current: bounds(0, 0),
  updateOffered: bounds(0, 9999),
  updateForced: bounds(9999, 9999),
};

export const places = {
  pune: {
    country: "IN",
    country_region: "MH",
    city: "Pune",
    postal_code: "411001",
    time_zone: "Asia/Kolkata",
    latitude: "18.5204",
    longitude: "73.8567",
    remote_ip: "203.0.113.7",
    currency: 2,
    vl: 1,
  },
  lisbon: {
    country: "PT",
    country_region: "11",
    city: "Lisbon",
    postal_code: "1100-148",
    time_zone: "Europe/Lisbon",
    latitude: "38.7223",
    longitude: "-9.1393",
    remote_ip: "203.0.113.99",
    currency: 32,
    vl: 2,
  },
};

export const createSession = () => ({
  versions: versionBounds.current,
  place: places.pune,
  /** App-store ratings by learner. */
  ratings: new Map<number, Rating>(),
});
