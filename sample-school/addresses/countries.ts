/**
 * Lists countries with their states or regions for address forms. The short keys are joined with
 * the country's code when the module loads, so KL under IN becomes "IN-KL", the form that stored
 * addresses use for their state.
 */
const india = {
  AN: "Andaman and Nicobar Islands",
  AP: "Andhra Pradesh",
  AR: "Arunachal Pradesh",
  AS: "Assam",
  BR: "Bihar",
  CH: "Chandigarh",
  CT: "Chhattisgarh",
  DH: "Dadra and Nagar Haveli and Daman and Diu",
  DL: "Delhi",
  GA: "Goa",
  GJ: "Gujarat",
  HR: "Haryana",
  HP: "Himachal Pradesh",
  JK: "Jammu and Kashmir",
  JH: "Jharkhand",
  KA: "Karnataka",
  KL: "Kerala",
  LA: "Ladakh",
  LD: "Lakshadweep",
  MP: "Madhya Pradesh",
  MH: "Maharashtra",
  MN: "Manipur",
  ML: "Meghalaya",
  MZ: "Mizoram",
  NL: "Nagaland",
  OR: "Odisha",
  PY: "Puducherry",
  PB: "Punjab",
  RJ: "Rajasthan",
  SK: "Sikkim",
  TN: "Tamil Nadu",
  TG: "Telangana",
  TR: "Tripura",
  UP: "Uttar Pradesh",
  UT: "Uttarakhand",
  WB: "West Bengal",
};
/**
 * JavaScript puts keys that look like plain integers first, so the divisions come out as 11, 13,
 * 20, 30, 01, 08. The leading zero makes "01" and "08" ordinary string keys.
 */
const portugal = { "01": "Aveiro", "08": "Faro", "11": "Lisboa", "13": "Porto", 20: "Azores", 30: "Madeira" };
const unitedStates = { CA: "California", IL: "Illinois", NY: "New York", TX: "Texas", WA: "Washington" };

/**
 * An empty table gives an empty `divisions` object rather than a missing one, as for Gibraltar.
 */
const country = (code: string, name: string, states: Record<string, string>) => ({
  name,
  divisions: Object.fromEntries(Object.entries(states).map(([key, state]) => [`${code}-${key}`, state])),
});

export const countries = {
  GI: country("GI", "Gibraltar", {}),
  IN: country("IN", "India", india),
  PT: country("PT", "Portugal", portugal),
  US: country("US", "United States", unitedStates),
};
