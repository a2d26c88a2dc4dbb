/*
 * Connects the addresses for signing in, recovery, codes and account deletion with their handlers.
 * Handlers under forLearners receive the signed-in learner, while open ones work without a
 * session, as signing in or resetting a password must. The first argument of open names the
 * service that the path belongs to.
 */
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall, open } from "../kernel/routes";
import { checkCode, requestCode } from "./codes";
import { confirmByApp, emailStatus, mailConfirmation, mailPasswordLink, setPassword } from "./recovery";
import { issueExchangeToken, signIn, signInByLink, signOut, signUp, signUpSettings } from "./signIn";
import { facebookUser, githubMails, githubPerson, githubUser, socialSignIn } from "./social";

function deleteAccount({ school, learner, params }: LearnerCall) {
  if (Number(params.id) !== learner.id) return refuse(403, "You can delete only your own account.");
  // Compares the objects themselves, so learner must be the very object from the list. The filter
  // creates a new array; a reference to the old one would still contain the account.
  school.accounts.list = school.accounts.list.filter((account) => account !== learner);
  return json({ message: "Your account has been deleted." });
}

/**
 * The path with :version and :id fits any two parts, even /user/emails, so the service names have
 * to keep them apart.
 */
export const accountRoutes = [
  open("api", "GET", "/learner/v4/get_signup_type", signUpSettings),
  open("api", "POST", "/learner/v4/login", signIn),
  open("api", "POST", "/learner/v4/pellumo_login", signInByLink),
  open("api", "POST", "/learner/v4/signup", signUp),
  open("api", "POST", "/learner/v4/social_login", socialSignIn),
  open("api", "GET", "/learner/v1/github_user_info", githubPerson),
  open("github", "GET", "/user", githubUser),
  open("github", "GET", "/user/emails", githubMails),
  open("facebook", "GET", "/:version/:id", facebookUser),
  forLearners("GET", "/learner/v4/pellumo_login_token", issueExchangeToken),
  forLearners("DELETE", "/learner/v4/signout", signOut),
  open("api", "POST", "/passwords", mailPasswordLink),
  open("api", "PUT", "/passwords/update_password/:id", setPassword),
  forLearners("POST", "/learner/v5/otps", requestCode),
  forLearners("PATCH", "/learner/v5/otps/:id", checkCode),
  forLearners("POST", "/verifications/resend_email_confirmation", mailConfirmation),
  open("api", "GET", "/confirmations/:key", confirmByApp),
  forLearners("GET", "/learner/v9/email_status", emailStatus),
  forLearners("DELETE", "/learner/v4/users/:id", deleteAccount),
];
