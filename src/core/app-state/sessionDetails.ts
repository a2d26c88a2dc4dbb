/** The location of a session. Values that the server doesn't know are null. */
export interface SessionDetails {
  country: string | null;
  countryRegion: string | null;
  city: string | null;
  postalCode: string | null;
  timeZone: string | null;
  latitude: string | number | null;
  longitude: string | number | null;
  remoteIp: string | null;
}

export interface LocationProperties {
  [member: string]: unknown;
  currency?: number | null;
  /** Code of the viewer's location, which the server uses to choose prices. */
  vl?: number | null;
}

// biome-ignore lint/suspicious/noExplicitAny: `SessionDetails` has the type of each value
const known = (value: unknown): any => (value === "" ? null : (value ?? null));

export const readSessionDetails = (location: LocationProperties): SessionDetails => ({
  country: known(location.country),
  countryRegion: known(location.country_region),
  city: known(location.city),
  postalCode: known(location.postal_code),
  timeZone: known(location.time_zone),
  latitude: known(location.latitude),
  longitude: known(location.longitude),
  remoteIp: known(location.remote_ip),
});

const leadingNumber = (value?: string | number | null) => Number.parseFloat(String(value)) || 0;

/** The session data that every learner-analytics event contains. */
export const constructCurrentSessionData = (details: SessionDetails | null, sessionId: number | null) => ({
  o_location_properties: {
    z_time_zone_offset: new Date().getTimezoneOffset() || 0,
    s_country_code: details?.country || "unavailable",
    s_country_region_code: details?.countryRegion || "unavailable",
    s_city: details?.city || "unavailable",
    n_latitude: leadingNumber(details?.latitude),
    n_longitude: leadingNumber(details?.longitude),
    n_postal_code: leadingNumber(details?.postalCode),
  },
  o_session_properties: { n_session_id: sessionId || 0 },
});
