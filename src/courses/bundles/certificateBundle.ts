/*
 * Fetches course certificates, counts the passed tests that belong to them, and records the upload
 * of certificate URLs that the app has created. `reactShouldFetchCertificates` picks the course
 * and asks `isDue` whether the held entry needs a request; the resulting actions pass through
 * `reduceCertificates`, which keeps one entry per course. Entries are short-lived: each navigation
 * clears them and at the same time stores the new screen's test values in `quizDetails`. An upload
 * has its own status inside the entry, so it doesn't disturb the status of the fetch.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import {
  type CacheRestoreState,
  cacheRestoreState,
  FETCH_TIME_INTERVAL,
  type FetchStatus,
  fetchStatus,
  navigatorScreens,
  notifications,
} from "@/core/constants";
import { setPersistDataToDirty } from "@/core/http";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, certificateApiActions as actions } from "../constants";
import type { CertificateTest, CourseCertificateDetails } from "../models/certificates";

type Certificates = Record<number, CourseCertificateDetails>;

interface State {
  certificateCourses: Certificates;
  /** Values about a test, from the route parameters of the current screen. */
  quizDetails: { quizName?: unknown; resultType?: unknown; mockTestId?: unknown };
}

interface CertificateAnswer {
  id: number;
  course_id: number;
  download_url?: string | null;
  certificate_data: unknown;
  certificate_tests?: CertificateTest[] | null;
  is_completed?: boolean | null;
  is_eligible?: boolean | null;
  course_completion_criteria: number;
}

/**
 * Both failure messages wrap their values in `payload`, while the other messages carry `courseId`
 * at the top level. The reducer has to read them accordingly.
 */
interface Failure {
  payload: { courseId: number; error: RequestFailure };
}

declare global {
  interface StoreStates {
    certificateBundle: State;
  }
  interface StoreSelectors {
    selectAllCourseCertificateRaw: State;
    selectAllCourseCertificate: Record<number, CourseCertificateDetails>;
    /** The certificate for the product on the current screen, or for the course whose test result is shown. */
    selectCurrentCourseCertificate: CourseCertificateDetails | null;
    selectCurrentCertificateFetchStatus: FetchStatus;
    selectCurrentCertificateCacheRestoreState: CacheRestoreState;
    selectCertificateError: RequestFailure | null;
    selectCertificateQuizDetails: State["quizDetails"];
  }
  interface StoreActions {
    doFetchCertificateForCourse(courseId: number): Promise<void>;
    /** Sends the school's server the URL of a certificate that the app has created. */
    doSendCertificateUrlToBackend(courseId: number, certUrl: string, certificateId: number): Promise<void>;
  }
  interface StoreMessages {
    [actions.CERTIFICATE_API_REQUEST]: { courseId: number };
    [actions.CERTIFICATE_API_SUCCESS]: { courseId: number; response: CertificateAnswer };
    [actions.CERTIFICATE_API_FAILURE]: Failure;
    [actions.CERTIFICATE_UPLOAD_URL_API_REQUEST]: { courseId: number; certUrl: string };
    [actions.CERTIFICATE_UPLOAD_URL_API_SUCCESS]: { courseId: number; certUrl: string; response: unknown };
    [actions.CERTIFICATE_UPLOAD_URL_API_FAILURE]: Failure;
  }
}

/**
 * Shared by all entries without an upload, so it must be copied and not changed in place.
 */
const noUpload = { url: "", fetchStatus: fetchStatus.IDLE, error: null };

/**
 * Base for an entry that has no server data yet. `change` starts from it when a course is new, and
 * `setCertificateData` uses it to reset whatever the answer doesn't contain.
 */
const fresh: CourseCertificateDetails = {
  certificateUrl: "",
  certificateV2Data: null,
  certificateTests: [],
  isCompleted: false,
  isElegible: false,
  totalQuiz: 0,
  completedQuiz: 0,
  courseCompletionCriteria: 0,
  lastFetchTime: 0,
  isDirtyData: false,
  fetchStatus: fetchStatus.IDLE,
  error: null,
  uploadUrlToDatabase: noUpload,
};

/** The server may send `my_marks` as a string. Null counts as 0 marks. */
const isPassed = ({ my_marks, pass_marks }: CertificateTest) => Number(my_marks) >= pass_marks;

/**
 * Builds a complete entry instead of merging, so an earlier error, the dirty mark and the upload
 * state are gone after a successful fetch. With three tests that need 5 marks each and have the
 * marks 7, "4" and null, `totalQuiz` is 3 and `completedQuiz` is 1.
 */
function setCertificateData(answer: CertificateAnswer): CourseCertificateDetails {
  const tests = answer.certificate_tests ?? [];
  return {
    ...fresh,
    id: answer.id,
    courseId: answer.course_id,
    certificateUrl: answer.download_url ?? "",
    certificateV2Data: answer.certificate_data,
    certificateTests: tests,
    isCompleted: Boolean(answer.is_completed),
    isElegible: Boolean(answer.is_eligible),
    totalQuiz: tests.length,
    completedQuiz: tests.filter(isPassed).length,
    courseCompletionCriteria: answer.course_completion_criteria,
    lastFetchTime: Date.now(),
    fetchStatus: fetchStatus.SUCCESS,
  };
}

/**
 * Returns the same object for actions that it doesn't handle. `reducer` relies on this to
 * recognise that nothing has changed.
 */
function reduceCertificates(all: Certificates, action: Action): Certificates {
  // Merges changes into one course's entry, creating it if necessary. For course 5 in an empty
  // record, a request gives an entry with the values of `fresh` and the status IN_PROGRESS.
  const change = (courseId: number, changes: Partial<CourseCertificateDetails>) => ({
    ...all,
    [courseId]: { ...(all[courseId] ?? fresh), ...changes },
  });
  switch (action.type) {
    case actions.CERTIFICATE_API_REQUEST:
      // The values of an earlier fetch stay available while the new request runs.
      return change(action.courseId, { fetchStatus: fetchStatus.IN_PROGRESS });
    case actions.CERTIFICATE_API_SUCCESS:
      return { ...all, [action.courseId]: setCertificateData(action.response) };
    case actions.CERTIFICATE_API_FAILURE:
      return change(action.payload.courseId, {
        fetchStatus: fetchStatus.FAILED,
        error: action.payload.error,
      });
    case actions.CERTIFICATE_UPLOAD_URL_API_REQUEST:
      // Starts from `noUpload`, so the URL and the error of an earlier attempt disappear. The
      // entry's own `fetchStatus` isn't touched.
      return change(action.courseId, {
        uploadUrlToDatabase: { ...noUpload, fetchStatus: fetchStatus.IN_PROGRESS },
      });
    case actions.CERTIFICATE_UPLOAD_URL_API_SUCCESS:
      return change(action.courseId, {
        uploadUrlToDatabase: { url: action.certUrl, fetchStatus: fetchStatus.SUCCESS, error: null },
      });
    case actions.CERTIFICATE_UPLOAD_URL_API_FAILURE:
      return change(action.payload.courseId, {
        uploadUrlToDatabase: { url: "", fetchStatus: fetchStatus.FAILED, error: action.payload.error },
      });
    case notifications.DATA_EXPIRED: {
      // Object keys are texts but `courseIds` contains numbers, hence the conversion: key "5"
      // matches the ID 5. Without `courseIds` no entry is marked.
      const isStale = (id: string) => action.courseIds?.includes(Number(id));
      // Marks entries as dirty instead of deleting them, so the certificate can still be shown
      // until `isDue` has led to a new fetch.
      const entries = Object.entries(all).map(([id, one]) => [
        id,
        isStale(id) ? { ...one, isDirtyData: true } : one,
      ]);
      return Object.fromEntries(entries);
    }
    // Clears the certificates, so that the next screen fetches them again.
    case notifications.CLEAR_CACHE:
    case notifications.NAVIGATION_CHANGED:
      // An empty record is returned as it is, so clearing it again doesn't look like a change.
      return Object.keys(all).length ? {} : all;
    default:
      return all;
  }
}

const initial: State = { certificateCourses: {}, quizDetails: {} };

function reducer(state = initial, action: Action): State {
  // Runs for every action, including NAVIGATION_CHANGED, which changes both parts of the state.
  const certificateCourses = reduceCertificates(state.certificateCourses, action);
  if (action.type === notifications.NAVIGATION_CHANGED) {
    // Some routes may pass the test's ID as `id`: { id: 12 } gives the `mockTestId` 12, and {
    // mockTestId: 7, id: 12 } gives 7. Without parameters all three values become undefined, so
    // nothing remains from the previous screen.
    const { quizName, resultType, mockTestId, id } = action.params ?? {};
    return { certificateCourses, quizDetails: { quizName, resultType, mockTestId: mockTestId || id } };
  }
  // Keeping the old state object when the certificates are unchanged spares the selectors a
  // needless new input.
  return certificateCourses === state.certificateCourses ? state : { ...state, certificateCourses };
}

const screens: string[] = [
  navigatorScreens.TEST_RESULT,
  navigatorScreens.CERTIFICATES,
  navigatorScreens.LESSON_PLAYER,
  navigatorScreens.COURSE_ANALYTICS,
];

/**
 * Decides whether to fetch. A course without an entry, or with an idle one, is due at once, even
 * on a bad network. After a success, a dirty entry is due regardless of the network, while one
 * that is merely old waits for a good connection.
 */
function isDue(held: CourseCertificateDetails | null, now: number, isNetworkGood: boolean): boolean {
  if (!held || held.fetchStatus === fetchStatus.IDLE) return true;
  // Covers running and failed requests. A running one isn't started twice, and a failed one isn't
  // repeated in a loop; it becomes due again once its entry has been cleared, for example by
  // navigation.
  if (held.fetchStatus !== fetchStatus.SUCCESS) return false;
  // A `lastFetchTime` of 0 means "never fetched"; without the first check, its age would be the
  // whole of `now`. An entry whose age is exactly the interval isn't old yet.
  const isOld = held.lastFetchTime > 0 && now - held.lastFetchTime > FETCH_TIME_INTERVAL;
  return held.isDirtyData || (isOld && isNetworkGood);
}

export const certificateBundle: Bundle = {
  name: "certificateBundle",
  getReducer: () => reducer,
  learnerState: "all",

  selectAllCourseCertificateRaw: (state) => state.certificateBundle,
  selectAllCourseCertificate: (state) => state.certificateBundle.certificateCourses,
  selectCurrentCourseCertificate: createSelector(
    "selectAllCourseCertificate",
    "selectCurrentCourseId",
    "selectCurrentTestCourseId",
    (all, courseId, testCourseId) => all[courseId || testCourseId] ?? null,
  ),
  selectCurrentCertificateFetchStatus: createSelector(
    "selectCurrentCourseCertificate",
    (certificate) => certificate?.fetchStatus ?? fetchStatus.IDLE,
  ),
  selectCurrentCertificateCacheRestoreState: createSelector(
    "selectCurrentCourseCertificate",
    (certificate) => certificate?.cacheRestoreState ?? cacheRestoreState.NOT_RESTORED,
  ),
  selectCertificateError: createSelector(
    "selectCurrentCourseCertificate",
    (certificate) => certificate?.error ?? null,
  ),
  selectCertificateQuizDetails: (state) => state.certificateBundle.quizDetails,

  doFetchCertificateForCourse: (courseId) => (context) =>
    run(context, {
      start: { type: actions.CERTIFICATE_API_REQUEST, courseId },
      key: courseId,
      place: courseId,
      // The learner may have earned the certificate since the last request, so the cached response is used
      // only without a network.
      request: async () => {
        // Has to finish before the request starts, because the request may otherwise still find
        // the cached response unmarked. If it fails, the request isn't sent.
        await setPersistDataToDirty(API_URLS.CERTIFICATE_URL);
        return context.httpApi.get(API_URLS.CERTIFICATE_URL, {
          course_id: courseId,
          school_id: Number(getCustomerConfig().SCHOOL_ID),
        });
      },
      // The entry is stored under the requested `courseId`, not under the `course_id` in the
      // response, so that it replaces the entry that the start action has set to IN_PROGRESS.
      succeed: (response) => ({ type: actions.CERTIFICATE_API_SUCCESS, courseId, response }),
      fail: (error) => ({ type: actions.CERTIFICATE_API_FAILURE, payload: { courseId, error } }),
    }),
  // The third parameter is written in snake case because its name becomes a member of the request
  // body.
  doSendCertificateUrlToBackend: (courseId, certUrl, certificate_id) => (context) =>
    run(context, {
      start: { type: actions.CERTIFICATE_UPLOAD_URL_API_REQUEST, courseId, certUrl },
      request: () =>
        context.httpApi.post(API_URLS.CERTIFICATE_URL_UPLOAD, {
          certificate: { certificate_id, download_url: certUrl },
        }),
      // Passes `certUrl` on, since the reducer takes the stored URL from the action and not from
      // the response.
      succeed: (response) => ({
        type: actions.CERTIFICATE_UPLOAD_URL_API_SUCCESS,
        courseId,
        certUrl,
        response,
      }),
      fail: (error) => ({ type: actions.CERTIFICATE_UPLOAD_URL_API_FAILURE, payload: { courseId, error } }),
    }),

  reactShouldFetchCertificates: createSelector(
    "selectCurrentCourseId",
    "selectNavigationCurrentScreen",
    "selectCurrentCourseCertificate",
    "selectAppTime",
    "selectCanInternetFetchApiData",
    "selectCurrentCourseDetails",
    "selectIsCourseCertificateEnabled",
    "selectCurrentTestCourseId",
    "selectSharedIsUserLoggedIn",
    (courseId, screen, held, now, isNetworkGood, course, isInResult, testCourseId, isSignedIn) => {
      // Visitors have no certificates, and an "unauthorized" response would open the sign-in screen.
      if (!isSignedIn) return undefined;
      // Uses the same order of preference as `selectCurrentCourseCertificate`, so `held` is the
      // entry of exactly this ID. Change both together, or the decision would rest on another
      // course's entry.
      const id = courseId || testCourseId;
      // The course of a shown test result is enough by itself. A course from the current screen
      // also needs its certificate switched on: course 5 without `isCertificateEnabled` and
      // without a test course leads to no request.
      const isOffered = Boolean(testCourseId || (courseId && course?.isCertificateEnabled));
      if (!id || !isOffered || !screens.includes(screen ?? "")) return undefined;
      // The result screen has an additional condition, which the other screens in the list don't
      // need.
      if (screen === navigatorScreens.TEST_RESULT && !isInResult) return undefined;
      return isDue(held, now, isNetworkGood)
        ? { actionCreator: "doFetchCertificateForCourse", args: [id] }
        : undefined;
    },
  ),
};
