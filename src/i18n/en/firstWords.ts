/** Texts of the default namespace that the app may need before its first page: on requests and updates. */
export const enFirstWords = {
  Update: "Update",
  Update_Available: "Update Available",
  Update_Message: "Please update the app to continue",
  Network_error:
    "Failed to connect to the internet, please check your internet connection or retry after some time.",
  Some_error_occurred: "Some error occurred!",
  too_many_http_requests: "Too many HTTP requests",
  errorHead: { error_404: "Something went wrong" },
};
