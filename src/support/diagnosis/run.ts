import type { ValueOf } from "@/core/constants";
import { type TroubleShootErrorCodes, TroubleShootResults } from "@/core/enums";
import type { ActionContext } from "@/core/store";
import type { troubleShootActions } from "../constants";
import type { TicketData } from "../models";

type Step = ValueOf<typeof troubleShootActions>;

/** One run of the diagnosis, as its steps see it. */
export interface Run {
  context: ActionContext;
  ticket: TicketData;
  /** Tells the pages how a step stands. */
  tell(type: Step, result: TroubleShootResults, more?: object): void;
  /** What a step waits for. It never comes back to a run that nobody wants any more. */
  wait<Value>(value: Promise<Value>): Promise<Value>;
}

/** The first step that fails ends the run. */
export class StepFailure extends Error {
  constructor(readonly code: TroubleShootErrorCodes) {
    super(`Diagnosis ended with ${code}`);
  }
}

/** Shows the step as under way, then how it ended. */
export async function checkWith(
  { tell, wait }: Run,
  type: Step,
  code: TroubleShootErrorCodes,
  probe: () => Promise<boolean>,
): Promise<void> {
  tell(type, TroubleShootResults.INPROGRESS);
  const isPassed = await wait(probe());
  tell(type, isPassed ? TroubleShootResults.SUCCESS : TroubleShootResults.FAILED);
  if (!isPassed) throw new StepFailure(code);
}
