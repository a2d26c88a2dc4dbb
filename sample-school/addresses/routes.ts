/*
 * Lists, adds and changes the addresses of a learner, looks up a company by its tax number and
 * serves the country table. The addresses of all learners share one list, and ownOf picks those of
 * the caller.
 */
import { json, refuse } from "../kernel/reply";
import { type Body, type Call, forAll, forLearners, type LearnerCall, open } from "../kernel/routes";
import { countries } from "./countries";
import { company, type StoredAddress } from "./data";

const first = 59_100;

const ownOf = ({ school, learner }: LearnerCall) =>
  school.addresses.filter(({ user_id }) => user_id === learner.id);

function add(call: LearnerCall) {
  const { body, school, learner, now } = call;
  if (!body.address) return refuse(422, "Please fill in an address.");
  const given = body.address as Body;
  // The given fields come first so that the id and owner set here win over the request's. With
  // three addresses stored, the next id is 59,103; ids stay unique as long as no address is
  // removed from the list.
  const created: StoredAddress = {
    ...given,
    id: first + school.addresses.length,
    address_type: Number(given.address_type),
    user_id: learner.id,
    created_at: new Date(now).toISOString(),
  };
  school.addresses.push(created);
  return json(created);
}

function change(call: LearnerCall) {
  // Searching among the learner's own addresses makes another learner's id end in a 404.
  const held = ownOf(call).find(({ id }) => id === Number(call.params.id));
  if (!held) return refuse(404, "There is no such address.");
  const { id, user_id } = held;
  // Changes the stored object itself. The old id and owner come last, so the body can't replace
  // them.
  return json(Object.assign(held, call.body, { id, user_id }));
}

function verify({ body }: Call) {
  if (body.gstin !== company.gstin) return refuse(422, "No company is registered under this GSTIN.");
  return json({ details: company });
}

export const addressRoutes = [
  forLearners("GET", "/learner/v4/addresses", (call) => json(ownOf(call))),
  forLearners("POST", "/learner/v4/addresses", add),
  forLearners("PUT", "/learner/v4/addresses/:id", change),
  forAll("POST", "/learner/v1/gsp/verify", verify),
  open("scripts", "GET", "/country-state/iso-3166-2.json", () => json(countries)),
];
