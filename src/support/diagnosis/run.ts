import type { ValueOf } from "@/core/constants";
import { type TroubleShootErrorCodes, TroubleShootResults } from "@/core/enums";
import type { ActionContext } from "@/core/store";
import type { troubleShootActions } from "../constants";
import type { TicketData } from "../models";

type Step = ValueOf<typeof troubleShootActions>;

/** The context of one diagnosis run, which is passed to its steps. */
export interface Run {
  context: ActionContext;
  ticket: TicketData;
  /** Dispatches the result of a step, so that the screens show it. */
  tell(type: Step, result: TroubleShootResults, more?: object): void;
  /** Awaits a value. Rejects if the run was cancelled in the meantime, for example by a newer diagnosis. */
  wait<Value>(value: Promise<Value>): Promise<Value>;
}

/** Thrown by the first step that fails. It ends the run. */
export class StepFailure extends Error {
  constructor(readonly code: TroubleShootErrorCodes) {
    super(`Diagnosis ended with ${code}`);
  }
}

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
