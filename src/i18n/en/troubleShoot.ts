/** Texts of the system check: a heading, a description and advice for each failure. */
export const enTroubleShoot = {
  raiseTicket: "Raise Ticket",
  videoError: "The video could not be played",
  videoErrorDescription: {
    description1:
      "Unfortunately, despite multiple attempts, we encountered an unforeseen error while trying to play the video.",
    description2: "To assess your system's configuration, please proceed with the troubleshooting process.",
  },
  testInProgressMessage: "Pending",
  testSuccessMessage: "Success",
  testFailMessage: "Failed",
  checkDeviceNetworkstatus: "Checking device network status",
  checkNetworkConnection: "Checking network connection",
  checkInternetSpeed: "Checking internet speed",
  checkOsVersion: "Checking OS version",
  browserCompatibilityCheck: "Checking browser compatibility",
  browserVersionCheck: "Checking browser version",
  cdnConnectivity: "Content Access",
  openTestVideo: "Open Test Video",
  gettingLogs: "Collecting logs",
  systemDiagnosis: "System Diagnosis",
  diagnosisInfo: "This check finds out whether your device and your connection are ready for learning.",
  compatible: "Compatible",
  notCompatible: "Not Compatible",
  supported: "Supported",
  notSupported: "Not Supported",
  cannot_access_internet: "Network Connection Failed",
  cannot_access_internet_description:
    "We're sorry, but we couldn't establish a network connection. Please review the following",
  cannot_access_internet_info: {
    info_1: "1. Ensure that your Wi-Fi or mobile data is turned on.",
    info_2: "2. Turn on flight mode for a few seconds, then turn it off again.",
    info_3: "3. Restart your router, or try a different network.",
    info_4: "4. If you use a VPN or a proxy, turn it off and try again.",
  },
  device_offline: "Device Is Offline",
  device_offline_description: "We're sorry, but your device is currently offline.",
  device_offline_info: {
    info_1: "1. Ensure that your Wi-Fi or mobile data is turned on.",
    info_2: "2. Ensure that flight mode is turned off.",
    info_3: "3. Connect to the internet and retry the diagnosis.",
  },
  cannot_access_cdn: "Content Access Failed",
  cannot_access_cdn_description: "We're sorry, but your device is not able to access content.",
  cannot_access_cdn_info: {
    info_1: "1. Ensure that your internet connection is stable.",
    info_2: "2. Try a different network, such as mobile data instead of Wi-Fi.",
    info_3: "3. If you use a VPN, a proxy or an ad blocker, turn it off.",
    info_4: "4. If you are on an office or school network, ask its admin to allow the app.",
    info_5: "5. Switch your device to a public DNS server in its network settings.",
    info_6: "6. Clear your browser's cache and reload the page.",
  },
  internet_speed_less: "Internet speed is less than 5Mbps",
  internet_speed_less_description:
    "We're sorry, Your device internet speed is less then 5Mbps. Please review the following.",
  internet_speed_less_info: {
    info_1: "1. Ensure your device internet speed is more than 5Mbps.",
    info_2: "2. Move closer to your router, or try a different network.",
    info_3: "3. Pause other downloads and videos on your network.",
    info_4: "4. Choose a lower video quality in the player.",
  },
  chrome_version_not_supported: "Your browser version is not supported",
  chrome_version_not_supported_description:
    "We're sorry, but your Chrome or Edge version is too old. Please review the following.",
  chrome_version_not_supported_info: {
    info_1: "1. Ensure your device chrome or edge version is greater than 116.",
  },
  safari_version_not_supported: "Your Safari version is not supported",
  safari_version_not_supported_description:
    "We're sorry, but your Safari version is too old. Please review the following.",
  safari_version_not_supported_info: {
    info_1: "1. Ensure your device safari version is greater than 16.2.",
  },
  testVideoPlayFailed: "Test video play failed",
  testVideoPlayErrorDesc: "There is an issue with playing test video, Please review the following.",
  testVideoErrorInfo: {
    info_1: "1. Ensure that your internet connection is stable.",
    info_2: "2. Close all other apps and play the test video again.",
    info_3: "3. Restart your device.",
    info_4: "4. Update the app to the latest version.",
    info_5: "5. If the problem persists, request support.",
  },
  testVideoCheck: "Test Video Check",
  testVideo: "Test video",
  systemDiagnosisNotCompleted: "System diagnosis not completed",
  playVideoInstructions: {
    step1: "1. Start by watching the test video.",
    step3: "2. Play it for at least 60 seconds.",
  },
  playBothVideos: "To raise an issue, please play the test video first.",
  pleasePlayFor60Sec: "Please play the test video for at least 60 seconds.",
  thankyouForCooperation: "Thank you for your cooperation",
  requestSupport: "Request Support",
  okayGotIt: "Okay, Got it",
  knowMore: "Know More",
  retryDiagnosis: "Retry Diagnosis",
  systemDiagnosisRunning: "System Diagnosis is Running Please Wait...",
  android_version_not_supported: "Your device android version is not supported",
  android_version_not_supported_description:
    "We're sorry, but your Android version is too old for this app. Please review the following.",
  android_version_not_supported_info: {
    info_1: "1. Please update your device to the latest Android version in its settings.",
    info_2: "2. Please use the device having android version greater than 5.",
  },
  ios_version_not_supported: "Your device IOS version is not supported",
  ios_version_not_supported_description:
    "We're sorry, but your iOS version is too old for this app. Please review the following.",
  ios_version_not_supported_info: {
    info_1: "1. Please update your device to the latest iOS version in its settings.",
    info_2: "2. Please use the device having IOS version greater than 16.3 .",
  },
  disk_space_too_low: "Storage Space Is Too Low",
  disk_space_too_low_description:
    "We're sorry, but your device is running out of storage space. Please review the following.",
  disk_space_too_low_info: {
    info_1:
      "1. Please ensure that your device has a minimum of 100 megabytes (MB) of available storage space.",
    info_2: "2. Delete downloads, photos or apps that you no longer need.",
    info_3: "3. Retry the diagnosis once you have freed some space.",
  },
  upload_report_failed: "Report Upload Failed",
  upload_report_failed_description: "We're sorry, but your report could not be uploaded.",
  upload_report_failed_info: {
    info_1:
      "1. We have encountered unexpected error in uploading the report to our system. Please retry the diagnosis",
  },
  diagnosisNotCompleted: "Diagnosis Not Completed",
  available: "Available",
  notAvailable: "Not Available",
  diagnosisFailed: "Diagnosis Failed",
  issueInLogCollection: "An error occurred during collection of logs. Please retry.",
  retry: "Retry",
} as const;
