/** What happens to the learner's addresses. */
export const addressActions = Object.freeze({
  REQUESTING_DATA: "@address/gettingData",
  GET_ADDRESSES_SUCCESS: "@address/getAddressSuccess",
  GET_COUNTRY_LIST_SUCCESS: "@address/getCountryListSuccess",
  FETCHING_FAILED: "@address/gettingDataFailed",
  ADDRESS_UPDATE_INIT: "@address/updateAddressInit",
  ADDRESS_UPDATE_CLOSE: "@address/updateAddressClose",
  ADDRESS_UPDATE_POST: "@address/updateAddressPost",
  ADDRESS_UPDATE_SUCCESS: "@address/updateAddressSuccess",
  VISITOR_UPDATE_SUCCESS: "@address/visitorUpdateSuccess",
  VISITOR_PERSIST_ADDRESS_DATA: "@address/persistAddressData",
  RESTORING_TEMP_ADDRESS: "@address/restoringTempAddess",
  RESTORE_TEMP_ADDRESS: "@address/restoreTempAddessSuccess",
  VERIFY_GSTIN_REQUEST: "@address/verifyGstinRequest",
  VERIFY_GSTIN_SUCCESS: "@address/verifyGstinSuccess",
  VERIFY_GSTIN_FAILED: "@address/verifyGstinFailed",
} as const);
