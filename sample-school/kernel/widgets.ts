import { refuse } from "./reply";
import { type Call, forAll, type Route } from "./routes";

/** Creates a route for the dashboard's widgets. A test can make all these routes return an error. */
export const forWidgets = (path: string, answer: Route["answer"]) =>
  forAll("GET", path, (call: Call) =>
    call.school.areWidgetsDown ? refuse(500, "The notice board is being repainted.") : answer(call),
  );
