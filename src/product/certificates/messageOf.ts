import type { CourseCertificateDetails } from "@/courses";
import type { TextKey } from "@/i18n";

type Message = [heading: TextKey, message: TextKey];

/** Texts that tell what the learner still has to do for a certificate, or that the learner has earned it. */
export function messageOf(certificate: CourseCertificateDetails): Message {
  if (!certificate.certificateTests.length) return ["No_tests_added", "No_tests"];
  if (!certificate.isCompleted)
    return ["Complete_all_the_tests", "All_test_must_be_complete_to_download_the_certificate"];
  if (!certificate.isElegible)
    return ["Pass_all_the_tests", "All_test_must_be_passed_to_download_the_certificate"];
  return certificate.certificateUrl
    ? ["EXCELLENCE_CERTIFICATE", "You_have_earned_a_certificate_in_this_course_congratulations_keep_it_up"]
    : ["Certificate", "this_course_has_certificate"];
}
