import { refuse } from "./reply";
import { type Call, forAll, type Route } from "./routes";

/** A route for the dashboard's widgets. In one scene, all these routes fail. */
export const forWidgets = (path: string, answer: Route["answer"]) =>
  forAll("GET", path, (call: Call) =>
    call.school.areWidgetsDown ? refuse(500, "The notice board is being repainted.") : answer(call),
  );
