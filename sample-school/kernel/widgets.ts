import { refuse } from "./reply";
import { type Call, forAll, type Route } from "./routes";

/** What the dashboard's widgets ask for; in one scene they get nothing but an error. */
export const forWidgets = (path: string, answer: Route["answer"]) =>
  forAll("GET", path, (call: Call) =>
    call.school.areWidgetsDown ? refuse(500, "The notice board is being repainted.") : answer(call),
  );
